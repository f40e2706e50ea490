using SettingUI;

namespace Game.Meta;

/// <summary>Behind the portrait in the top bar: the player's name, his switches and his account. Every change counts at once.</summary>
// TODO: shop - gift codes; player's profile - the choice of portrait and title
public sealed class SettingWindow : BattleWindow<SettingMainNode>
{
    private const int Careful = 0, Reckless = 1;

    /// <summary>Kept for itself: the window still lets go of it when the main screen has ended first.</summary>
    private EducationData? hub;

    private SettingNode View => mainNode!.adapterNode.mainNode;

    private EducationData Hub => hub!;

    private AccountData Account => Hub.accountData!;

    private SettingData Setting => Hub.settingData;

    private bool FightsByHimself => Hub.unlockSystemDataRoot.autoAttackUnlockData.isUnlock;

    public override void Dispose()
    {
        if (hub != null)
        {
            hub.playerData.updateShowNameEvent -= reloadNameView;
            Account.bindSuccAction -= ShowAccount;
            hub = null;
        }

        base.Dispose();
    }

    protected override void OnInit()
    {
        base.OnInit();
        hub = educationData!;
        InitPlayer();
        InitSwitches();
        InitAccount();
        View.feedbackBtn.Clicked.Add(static () => Feedback.MailSupport());
        View.privicyBtn.Clicked.Add(static () => Device.OpenPage(UrlUtils.GamePrivacyPolicyUrl));
        View.userAgreementBtn.Clicked.Add(static () => Device.OpenPage(UrlUtils.GameTermsOfUseUrl));
        View.versionLabel.Text = LocalizedUtils.Format("当前版本：{0}", Device.AppVersion);
    }

    private void InitPlayer()
    {
        Hub.playerData.updateShowNameEvent += reloadNameView;
        reloadNameView();
        View.userNameNode.Clicked.Add(static () => PopupManager.Instance.ShowWindow<NameModifyWindow>());
        View.userIdNode.Text = $"{Account.orderId}";
        View.userIdNode.Clicked.Add(onClickUserIdNode);
    }

    private void InitSwitches()
    {
        Switch(View.musicBtn, SoundManager.getMusicSwitchSetting, SetMusic);
        Switch(View.soundBtn, SoundManager.getSFXSwitchSetting, SetSounds);
        Switch(View.autoAttackBossBtn, () => Setting.autoAttackBoss, Hub.setAutoAttackBossSetting);
        Switch(View.autoPauseBtn, () => !Setting.autoPause, goesOn => Hub.setAutoPauseSetting(!goesOn));
        Switch(View.autoToggleWeaponBtn, () => Setting.autoToggleWeapon, Hub.setAutoToggleWeaponSetting);
        Switch(View.aiTypeBtn, () => Setting.aiType == Reckless, _ => onClickAITypeBtn());
        Switch(View.powerSavingBtn, () => Setting.powerSaving, Hub.setPowerSavingSetting);
        View.enterPowerSavingBtn.Clicked.Add(onClickEnterPowerSavingBtn);
        View.autoPauseBtn.Visible = View.autoToggleWeaponBtn.Visible = View.aiTypeBtn.Visible = FightsByHimself;
    }

    private void InitAccount()
    {
        Account.bindSuccAction += ShowAccount;
        ShowAccount();
        View.accountBondageBtn.Clicked.Add(() => educationNode?.tryBindAccount());
        View.accountChangeBtn.Clicked.Add(() => educationNode?.switchAccount(AccountBindType.Name));
        View.deleteDataBtn.Clicked.Add(static () => PopupManager.Instance.ShowWindow<AccountDeleteWindow>());
    }

    /// <summary>The button shows the setting, whatever has become of the player's wish.</summary>
    private static void Switch(Button button, Func<bool> isOn, Action<bool> set)
    {
        button.Selected = isOn();
        button.Clicked.Add(() =>
        {
            set(!isOn());
            button.Selected = isOn();
        });
    }

    private static void SetMusic(bool on)
    {
        SoundManager.setMusicSwitchSetting(on);
        SoundManager.configMusic();
        SoundManager.replayMusicAfterSetting(CommonDefine.BattleBGM);
    }

    private static void SetSounds(bool on)
    {
        SoundManager.setSFXSwitchSetting(on);
        SoundManager.configSFX();
    }

    private void onClickAITypeBtn()
    {
        if (Setting.viewedAIType || Setting.aiType != Careful)
        {
            toggleAIType();
            return;
        }

        PopupManager.Instance.ShowWindow(new SimpleAlertWindow(
            LocalizedUtils.StringForKey("鲁莽的自动攻击"),
            LocalizedUtils.StringForKey("开启后自动攻击在有攻击目标时，将会无视预警，鲁莽地攻击目标。确定要开启吗？"),
            SimpleAlertWindowType.CloseBtn, toggleAIType, okBtnTitle: LocalizedUtils.StringForKey("确认开启")));
    }

    private void toggleAIType()
    {
        Hub.viewAIType();
        Hub.setAITypeSetting(Reckless - Setting.aiType);
        View.aiTypeBtn.Selected = Setting.aiType == Reckless;
    }

    private void onClickEnterPowerSavingBtn()
    {
        if (!FightsByHimself)
        {
            Toast.Show("15关之后才能开启省电模式哦～");
            return;
        }

        var main = educationNode!;
        main.uiNode.eduTab = EduTab.None;
        main.battleObject.autoAttacking = true;
        main.enterPowerSavingMode();
        PopupManager.Instance.HideAllWindow();
    }

    private void reloadNameView() => View.userNameNode.userNameLabel.Text = Hub.playerData.showName;

    private void onClickUserIdNode()
    {
        Device.Clipboard = View.userIdNode.Text;
        Toast.Show("用户Id已复制");
    }

    private void ShowAccount()
    {
        if (!Account.hasBindAccount)
            return;

        View.account.SelectedPage = "bound";
        View.accountLabel.Text = Account.BoundName ?? Account.binds[0].name;
        View.accountBondageBtn.Text = LocalizedUtils.StringForKey("账号已绑定");
        View.accountBondageBtn.Greyed = true;
    }
}
