namespace Game.Modes;

/// <summary>Badges of new trials and of the trial tab while tickets are available.</summary>
public sealed class TrialBadges : BadgeWatcher
{
    protected override void Watch()
    {
        Badge(RedPointKey.TrialTabNormal, under: RedPointKey.TrialEduTab);
        Badge(RedPointKey.TrialTabMystery, under: RedPointKey.TrialEduTab);
        Group(WatchModules).On(educationData, (it, group) => it.changeChapterObjEvent += group.Check);

        // At the start any ticket lights the badge, later only a full stock does. Opening the tab puts it out.
        if (educationData.energyBasicData(Energy.Trial) is not { } tickets)
            return;

        var tab = Badge(RedPointKey.TrialEduTab).Node;
        if (tickets.currentShowCount >= 1)
            tab.isRedPoint = tab.isFree = true;
        Scope.Listen(tickets, it => it.onChangeCountEvent += () =>
        {
            if (tickets.currentShowCount >= tickets.limitCount)
                tab.isRedPoint = tab.isFree = true;
        });
    }

    private void WatchModules()
    {
        foreach (var module in educationData.trialNormalModuleList.Concat(educationData.trialMysteryModuleList))
        {
            var key = RedPointKey.TrialModule + module.id;
            Badge(key, under: module.id == TrialModuleObject.Mysteries ? RedPointKey.TrialTabMystery : RedPointKey.TrialTabNormal);
            foreach (var trial in module.trialList)
            {
                var root = (TrialDataRoot)trial.dataRoot;
                Badge(RedPointKey.Trial + trial.mode, under: key)
                    .New(() => root.isNew)
                    .On(root, (it, rule) => it.newStatusChangeEvent += rule.Check);
            }
        }
    }
}
