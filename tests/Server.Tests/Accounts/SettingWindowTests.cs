using SettingUI;

namespace Server.Tests;

public sealed class SettingWindowTests : GameTest
{
    private static SettingNode Settings => Open<SettingWindow>().mainNode!.adapterNode.mainNode;

    [Fact]
    public void Choosing_a_language_builds_the_main_screen_anew()
    {
        Launch("home");
        TransitionController.Register();
        var languages = LocalizableDataHandler.Instance.GetLanguageList();
        languages.Insert(0, languages[0]); // the box shows only where there is a choice
        Tap("avatarNode");
        var box = Settings.languageBtn;
        Tap(box);
        Reloads(() => Tap(box.List!.GetItem(0)!));
    }

    [Fact]
    public void Switches_count_at_once_and_after_a_restart()
    {
        Launch("home");
        Tap("avatarNode");
        Tells("玩家編號已複製", () => Tap("userIdNode"));
        Assert.Equal($"{Account.orderId}", Device.Clipboard);
        Tap("musicBtn");
        Tap("soundBtn");
        Tap("autoAttackBossBtn");
        Assert.Equal((false, 0), (Settings.soundBtn.Selected, UIDefaults.SoundVolume));

        Launch("home");
        Tap("avatarNode");
        Assert.Equal((false, false, false), (Settings.musicBtn.Selected, Settings.soundBtn.Selected, Settings.autoAttackBossBtn.Selected));
        Assert.False(SoundManager.getMusicSwitchSetting());
        Assert.False(Main.battleObject.autoAttackSelectBossFirst);
        Tap("soundBtn");
        Assert.Equal(1, UIDefaults.SoundVolume);
    }

    [Fact]
    public void The_reckless_way_is_explained_until_he_has_agreed_once()
    {
        Launch("home");
        Tap("avatarNode");
        Tap(Settings.autoPauseBtn);
        Assert.Equal((true, false), (Settings.autoPauseBtn.Selected, Main.mainData.settingData.autoPause));

        Tap(Settings.aiTypeBtn);
        Open<SimpleAlertWindow>();
        Tap("closeButton");
        Assert.False(Settings.aiTypeBtn.Selected);
        Tap(Settings.aiTypeBtn);
        Confirm("無視預警");
        Assert.Equal((true, 1), (Settings.aiTypeBtn.Selected, Main.mainData.settingData.aiType));
        Tap(Settings.aiTypeBtn);
        Assert.Equal(0, Main.mainData.settingData.aiType);
        Tap(Settings.aiTypeBtn);
        Assert.Equal(1, Main.mainData.settingData.aiType);
    }

    [Fact]
    public void Power_saving_begins_from_here_and_the_hero_fights_on()
    {
        Launch("home");
        Tap("avatarNode");
        Tap(Settings.powerSavingBtn);
        Assert.True(Main.mainData.settingData.powerSaving);
        Tap(Settings.enterPowerSavingBtn);
        PlayUntil(() => Main.powerSavingObject!.isShown);
        Assert.Null(UIRoot.Instance.TopWindow);
        Assert.True(Main.battleObject.autoAttacking);
    }

    [Fact]
    public void The_first_new_name_is_free_and_the_next_costs_gems()
    {
        Launch("home");
        var hub = Main.mainData;
        hub.addResource(Resource.Gem, 299 - hub.resourceCount(Resource.Gem));
        Tap("avatarNode");
        Tap(Settings.userNameNode);
        Open<NameModifyWindow>();
        Tap("confirmBtn"); // nothing has changed yet, so he can go on typing
        Tells("你輸入的名稱太長了", () => Rename("一二三四五六七"));
        Tells("請換一個合適的名稱", () => Rename("管理員"));
        Tells("修改成功", () => Rename("一二三四五六"));
        Assert.Equal(("一二三四五六", 299), (Settings.userNameNode.userNameLabel.Text, hub.resourceCount(Resource.Gem)));
        Assert.Equal("一二三四五六", Main.topNode.playerNode.nameLabel.Text);

        Tap(Settings.userNameNode);
        Open<NameModifyWindow>();
        Tells("寶石不足", () => Rename("[b]令狐"));
        hub.addResource(Resource.Gem, 2);
        Tap("buyBtn");
        Assert.Equal((@"\[b]令狐", 1), (Settings.userNameNode.userNameLabel.Text, hub.resourceCount(Resource.Gem)));
        Assert.Equal(@"\[b]令狐", Main.topNode.playerNode.nameLabel.Text); // a tag in a name is plain text

        static void Rename(string name)
        {
            Type(name);
            Press(Key.Enter);
        }
    }

    [Fact]
    public void A_name_that_the_server_refuses_is_replaced_at_the_next_start()
    {
        Launch("home");
        Main.mainData.udpateUserName("官方客服");
        Launch("home");
        PlayUntil(() => Main.mainData.playerData.showName == "違規暱稱");
        Assert.Equal(["官方客服"], Main.mainData.playerData.historyIllegalName);
    }
}
