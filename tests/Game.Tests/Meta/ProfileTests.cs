/*
 * Checks how portraits and titles are bought, worn, timed and saved. The first tests work through
 * the settings windows and compare the view with the player's data after each tap. The last two
 * need no screen: they rebuild the profile from its save and ask for another player's title.
 */
using SettingUI;

namespace Game.Tests.Meta;

public sealed class ProfileTests : GameTest
{
    private static PlayerData Player => Hub.playerData;

    [Fact]
    public void A_bought_portrait_shows_in_the_top_bar_at_once()
    {
        EnterAs(SamplePlayer.Mid);
        // Empties the purse so that 199 gems leave the player exactly one short of the price.
        Hub.costResource(Resource.Gem, Hub.resourceCount(Resource.Gem));
        Give("gem", 199);
        Open(new SettingWindow());
        Tap("portraitBtn");
        var window = Open<AvatarSettingWindow>();
        var view = window.viewNode;
        Assert.Equal("equiped", view.status.SelectedPage);
        var toad = (AvatarSettingCellNode)view.list.list.GetItem(4)!;
        Tap(toad);
        Assert.Equal(("locked", 0), (view.status.SelectedPage, view.btn.isEnough.SelectedIndex));
        Tap(view.btn);
        Assert.False(toad.avatarData.unlocked);

        // Closes what the refused purchase brought up but spares this window, as its view is used
        // again below.
        PopupManager.Instance.HideAllWindow(window);
        Give("gem", 1);
        Play(1);
        Tap(view.btn);
        Assert.Equal((0, "equiped", 1), (Hub.resourceCount(Resource.Gem), view.status.SelectedPage, toad.isCurrent.SelectedIndex));
        Assert.Equal("ui://CommonUI/portrait5", Main.topNode.playerNode.avatarNode.iconLoader.Url);

        Tap(view.list.list.GetItem(Player.avatarList.FindIndex(avatar => avatar.config.channel == "vip"))!);
        Assert.Equal((false, true), (view.btn.IsShown, view.channelBtn.IsShown)); // it has no price, and is not for nothing
    }

    [Fact]
    public void A_timed_title_adds_up_and_comes_off_by_itself()
    {
        EnterAs(SamplePlayer.Mid);
        var (road, timed) = (Player.curTitle, Player.titles[21]);
        // Each gift is worth 10 minutes, and together they make 1200 seconds. Owning the title
        // does not put it on while another is worn.
        Give("title21", 10);
        Give("title21", 10);
        Assert.Equal((road, 1200), (Player.curTitle, timed.remainTime));

        Hub.setPlayerTitle(timed);
        var view = Open(new TitleSettingWindow()).viewNode;
        Skip(TimeSpan.FromMinutes(19));
        // Gives the game time to notice the moved clock. One of the 20 minutes is left, so the
        // title must still be worn.
        Play(1.5);
        Assert.Equal(("equiped", 1), (view.status.SelectedPage, view.showRemainTimeLabel.SelectedIndex));
        Skip(TimeSpan.FromMinutes(1));
        Play(1.5);
        Assert.Equal((null, "locked", 0), (Player.curTitle, view.status.SelectedPage, view.showRemainTimeLabel.SelectedIndex));

        // An amount of -1 gives the title for good. It is put on at once, as no title is worn now,
        // and a later timed unlock is refused.
        Give("title21", -1);
        Assert.Equal((timed, true, false), (Player.curTitle, timed.eternal, timed.unlock(60)));
    }

    [Fact]
    public void A_title_is_bought_worn_and_taken_off()
    {
        EnterAs(SamplePlayer.Mid);
        Give("gem", 200);
        var gems = Hub.resourceCount(Resource.Gem);
        var view = Open(new TitleSettingWindow()).viewNode;
        Tap(view.list.list.GetItem(4)!);
        Tap(view.btn);
        Tap(view.btn); // a double click
        // The second tap neither charges again nor takes the title off, so exactly 200 gems are
        // gone.
        Assert.Equal((5, true, gems - 200), (Player.titleId, Player.curTitle!.eternal, Hub.resourceCount(Resource.Gem)));
        // A second's pause makes the next tap count on its own, and on a worn title it means
        // taking it off.
        Play(1);
        Tap(view.btn);
        Assert.Equal((-1, "gained"), (Player.titleId, view.status.SelectedPage));
    }

    [Theory]
    [InlineData(1, 25)]
    [InlineData(3, 23)]
    [InlineData(4, 24)]
    public void A_title_out_of_an_events_pack_leads_to_the_packs(int week, int title)
    {
        EnterInWeek(week);
        var view = Open(new TitleSettingWindow()).viewNode;
        var place = Player.titleList.FindIndex(data => data.id == title);
        // The title may lie outside the drawn part of the list, so it is scrolled to and given two
        // frames before its cell is fetched.
        view.list.list.ScrollToItem(place);
        Frames(2);
        Tap(view.list.list.GetItem(place)!);
        Tap(view.channelBtn);
        Assert.Equal(HDModule.Pack, Open<EventWindow>().Tab);
    }

    [Fact]
    public void The_profile_is_saved_and_counts_the_days()
    {
        var hub = SamplePlayer.Late.LoadHub();
        var before = hub.playerData;
        hub.setPlayerTitle(before.titles[13]);
        var after = new PlayerData();
        after.reloadByData(before.toCacheData(), before.config);
        Assert.Equal((before.avatarId, 13, 1, true), (after.avatarId, after.titleId, after.loginDay, after.titles[4].eternal));
        Assert.True(hub.isPlayerOwnReward(new SimpleRewardConfig(SimpleRewardType.Title, 13, 1)));

        // The end itself no longer belongs to the title: one second earlier nothing changes, and
        // at the end it is locked. The same update counts the second day.
        var end = before.titles[13].targetTime;
        Assert.False(after.titles[13].updateByNtpTime(end - 1));
        Assert.True(after.updateByNtpTime(end));
        Assert.Equal((false, 2), (after.titles[13].unlocked, after.loginDay));

        after = new PlayerData();
        // A save naming a portrait and a title that cannot be used falls back to portrait 0 and no
        // title.
        after.reloadByData(new() { ["avId"] = 28, ["tltId"] = 999 }, before.config);
        Assert.Equal((0, null), (after.avatarId, after.curTitle));
    }

    [Theory]
    [InlineData(11, 60, true)]
    [InlineData(11, null, true)]
    [InlineData(11, -60, false)]
    [InlineData(999, null, false)]
    public void Another_player_shows_his_title_while_it_lasts(int id, int? secondsLeft, bool isShown)
    {
        var hub = SamplePlayer.New.LoadHub();
        // The addition binds tighter than ??, so without secondsLeft the whole sum is null and -1
        // is passed, which stands for a title without end.
        Assert.Equal(isShown, hub.getTitleDataByRankModel(id, NTPManager.Instance.time + secondsLeft ?? -1) != null);
    }
}
