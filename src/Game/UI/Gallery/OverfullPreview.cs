using Messages;

namespace Game.UI;

/// <summary>Windows with the longest texts, largest numbers and fullest lists that can occur.</summary>
public sealed class OverfullPreview : PlayerPreview
{
    private const string Long = "橋修了三年，今天總算通了。過橋的人多，請排成一行，不要推，也不要問前面的人為什麼不走。";

    public OverfullPreview() : base(SamplePlayer.Late)
    {
        Step("riches", () =>
        {
            foreach (var what in (string[])["gold", "gem", "honor"])
                DevSteps.Give(what, 9.87654321e14);
        });
        Open("a long question", () => new SimpleAlertWindow(Text(1), Text(6), static () => { }, static () => { }));
        Open("a letter with many gifts", () =>
        {
            var mail = Hub.addMailByReward(Gifts(12), effectDay: 14);
            (mail.name, mail.desc) = (Text(1), Text(20));
            return new MailInfoWindow(mail, static () => { });
        });
        Step("a full mailbox", () =>
        {
            for (var i = 0; i < 60; i++)
                Hub.addMailByReward(Gifts(1 + i % 5), effectDay: 14).name = Text(1);
            PopupManager.Instance.HideAllWindow();
            PopupManager.Instance.ShowWindow(new MailWindow());
        });
        Open("large rewards", () => new RewardWindow(Gifts(4)) { showName = true, title2 = Text(1) });
        Open("a long notice", () => new NoticeWindow(Text(1), Text(40)));
        Open("a long story", () => new AdventureResultWindow(Text(4), "奇遇", "确定"));
        Step("the bag", () =>
        {
            foreach (var piece in Hub.equipmentDataRoot.dataList.Take(300))
                DevSteps.Give("equipment" + piece.id, 3);
            PopupManager.Instance.HideAllWindow();
            PopupManager.Instance.ShowWindow(new EquipmentManagerWindow());
        });
        Open("all places for friends", () =>
        {
            var friends = FriendSample.Pretend(Hub);
            while (friends.List.Count < 20)
                friends.List.Add(friends.List[0].Clone());
            foreach (var (place, friend) in friends.List.Index())
                (friend.UserId, friend.UserName, friend.Infos["houseLevel"]) = ($"friend{place}", WidestName, "9999");
            Hub.updateFriendModel(friends);
            return new FriendWindow();
        });
        Open("all places in a clan", () =>
        {
            Hub.TakeClan(FullClan());
            return new ClanDetailWindow(Hub.clanData, "Mem");
        });
        Open("its busiest week", () => new ClanTrialWindow());
        Open("who fought for it", () => new ClanRankWindow());
        Open("its hall", () => new ClanSceneWindow(Hub.clanData));
    }

    private static string WidestName => new('W', 20);

    private static ClanModel FullClan()
    {
        var clan = ClanSample.Pretend(SamplePlayer.Late, Hub);
        clan.Name = WidestName;
        while (clan.Mems.Count < 15)
            clan.Mems.Add(clan.Mems[1].Clone());
        foreach (var (place, member) in clan.Mems.Index().Skip(1))
        {
            (member.UserId, member.Name) = ($"member{place}", WidestName);
            (member.Infos["maxStage"], member.Infos["exp"], member.Infos["weekExp"]) = ("24680", "987654321", "87654321");
        }

        clan.Trial.Forms.Clear();
        clan.Trial.Forms.Add(clan.Mems.Select(static it => new ClanTrialFormModel { UserId = it.UserId, Name = it.Name, Score = 0.0666 }));
        return clan;
    }

    private static string Text(int times) => string.Concat(Enumerable.Repeat(Long, times));

    private static SimpleRewardListConfig Gifts(int kinds) =>
        [.. Resource.Keys.Keys.Take(kinds).Select(id => new SimpleRewardConfig(SimpleRewardType.Resource, id, 9.87654321e14))];
}
