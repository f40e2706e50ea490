namespace Game.Social;

/// <summary>Badges for a new clan tab, rewards, applications and the allies' trials.</summary>
public sealed class ClanBadges : BadgeWatcher
{
    protected override void Watch()
    {
        var clan = educationData.clanData;
        Badge(RedPointKey.TalentEduTabClanTab, under: RedPointKey.TalentEduTab).LockedUntil(Unlocks.clanUnlockData);
        Badge(clan.redPointKey, under: RedPointKey.TalentEduTabClanTab)
            .New(() => clan.isNew).On(clan, (it, rule) => it.newStatusChangeEvent += rule.Check);

        Link(RedPointKey.ClanTaskBtn, RedPointKey.TalentEduTabClanTab, () => clan.hasClan);
        Link(RedPointKey.ClanDetailBtn, RedPointKey.TalentEduTabClanTab, () => clan.hasClan);
        Link(RedPointKey.ClanJoinTab, RedPointKey.ClanDetailBtn, () => clan.Role == UserClanRole.Admin);
        Badge(RedPointKey.ClanTrialTab, under: RedPointKey.ClanDetailBtn);
        Scope.Listen(clan, it =>
        {
            it.updateAction += educationNode.redPointManager.reloadClanJoin;
            it.updateAction += educationNode.redPointManager.reloadClanTrial;
        });
        educationNode.redPointManager.reloadClanJoin(clan);
        educationNode.redPointManager.reloadClanTrial(clan);
        WatchTasks(clan);

        void Link(string key, string under, Func<bool> isOpen) => Badge(key, under).Locked(() => !isOpen()).On(clan, (it, rule) =>
        {
            it.updateAction += rule.Check;
            it.quitAction += rule.Check;
        });
    }

    private void WatchTasks(ClanData clan)
    {
        var own = Badge(RedPointKey.ClanPerTaskTab, under: RedPointKey.ClanTaskBtn)
            .Dot(() => clan.perTaskList.Exists(static task => task.status == ClanPerTaskStatus.CanClaim))
            .On(clan, (it, rule) => it.updateAction += rule.Check);
        foreach (var task in clan.perTaskList)
        {
            own.On(task, (it, rule) =>
            {
                it.canClaimAction += rule.Check;
                it.prepareAction += rule.Check;
            });
        }

        var shared = Badge(RedPointKey.ClanMemTaskTab, under: RedPointKey.ClanTaskBtn)
            .Dot(() => clan.memTaskList.Exists(static task => task.status == ClanMemTaskStatus.Unlock))
            .On(clan, (it, rule) => it.updateAction += rule.Check);
        foreach (var task in clan.memTaskList)
            shared.On(task, (it, rule) => it.claimAction += rule.Check);
    }
}
