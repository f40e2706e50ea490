/*
 * Tests the buttons around the battle screen: that a tap gets an answer, that the side column
 * folds when it is too full, that marks follow an offer, and that a closed service is announced.
 * The constructor enters as a new player and unlocks the features, so that the buttons can be
 * there at all. The column tests first cut the left column down to four buttons and then let one
 * offer come and go.
 */
namespace Game.Tests.Screens;

public sealed class SideButtonTests : GameTest
{
    public SideButtonTests()
    {
        EnterAs(SamplePlayer.New);
        foreach (var feature in Main.mainData.unlockSystemDataRoot.dataList)
            feature.unlock();
        // The unlocked data alone does not show on the screen: the lock status is read again after
        // the loop, and then a few frames pass.
        Main.uiNode.reloadLockStatus();
        Play(0.1);
    }

    [Fact]
    public void Everything_that_is_seen_answers_a_tap()
    {
        var ui = Main.uiNode;
        // The tab at index 0 belongs to EduTab value 1, because None takes 0. Only tabs whose page
        // is not there are tapped.
        UIObject[] buttons =
        [
            .. ui.tabObjs.Where(tab => !ui.GetPage((EduTab)ui.tabObjs.IndexOf(tab) + 1)!.isThere).Select(static tab => tab.tabBtn),
            .. ui.leftSideList.btnList.Concat(ui.rightSideList.btnList).Cast<UIObject>().Where(static button => button.Visible),
            ui.topNode.dailySignInBtn, ui.topNode.playerNode.mailBtn,
        ];
        // Guards against a list that has come out without its side buttons, with which the loop
        // would prove little.
        Assert.Contains(ui.taskBtn, buttons);
        foreach (var button in buttons)
        {
            // Empties the last notice, so that the answer to one button cannot pass for that of
            // the next. A button may also answer by leaving the battle scene.
            Global.Instance.playNoticeInformationNode("", default);
            Tap(button);
            Assert.True(Told != "" || !Main.inBattleScene, $"{button} is silent");
        }
    }

    [Fact]
    public void A_fifth_button_folds_the_column_until_its_offer_ends()
    {
        var (column, pack) = (Main.uiNode.leftSideList, Hub.storeDataRoot.educationPackDataList[0]);
        // Four others stay, so the pack's button will be the fifth. ToList is needed because
        // removeBtn changes the list that is being walked.
        foreach (var other in column.btnList.Where(static button => button is not EducationUI.EducationPackSideBtn).Skip(4).ToList())
            column.removeBtn(other);
        Assert.False(column.btn.Visible);
        var four = column.listNode.Height;
        Hub.activateStoreItem(pack);
        // The column keeps its height for four, and the newcomer is the only folded button.
        Assert.Equal((four, Main.uiNode.educationPackSideBtn), (column.listNode.Height, Assert.Single(column.foldBtnList)));
        Tap(column.btn);
        Play(0.5);
        Assert.True(column.listNode.Height > four);

        Hub.inactivateStoreItem(pack);
        Assert.Equal((false, four), (column.btn.Visible, column.listNode.Height));
    }

    [Fact]
    public void Neither_button_nor_toggle_is_marked_for_an_offer_that_is_not_there()
    {
        var (column, pack) = (Main.uiNode.leftSideList, Hub.beginnersPackData);
        foreach (var other in column.btnList.Where(static button => button is not EducationUI.BeginnersPackSideBtn).Skip(4).ToList())
            column.removeBtn(other);
        Assert.Equal((false, 0), Marks());

        // The offer is open for one day from now. The two days skipped below take it past its end,
        // and both marks must go out without another call to notify.
        pack.closingTime = NTPManager.Instance.time + IC.OneDay;
        pack.notifyRedPointStatusChange();
        Play(1.5);
        Assert.Equal((true, 1), Marks());

        Skip(TimeSpan.FromDays(2));
        TurnCalendar();
        Play(1.5);
        Assert.Equal((false, 0), Marks());

        (bool, int) Marks() =>
            (Main.redPointManager.getRedPointObj(RedPointKey.beginnersPack).isRedPoint, column.btn.isRedPoint.SelectedIndex);
    }

    [Fact]
    public void What_the_server_has_closed_says_so()
    {
        // With its channel forbidden, the button must answer with a notice that begins with the
        // channel's name.
        Main.mainData.rewardChannelData.forbiddenChannel.Add(RewardChannel.Mail);
        Tap(Main.topNode.playerNode.mailBtn);
        Assert.StartsWith(RewardChannel.GetChannelName(RewardChannel.Mail), Told);
    }
}
