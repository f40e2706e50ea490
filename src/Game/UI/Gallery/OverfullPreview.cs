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
    }

    private static string Text(int times) => string.Concat(Enumerable.Repeat(Long, times));

    private static SimpleRewardListConfig Gifts(int kinds) =>
        [.. Resource.Keys.Keys.Take(kinds).Select(id => new SimpleRewardConfig(SimpleRewardType.Resource, id, 9.87654321e14))];
}
