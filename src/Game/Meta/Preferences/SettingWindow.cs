/*
 * Fills the settings page once on opening and connects its controls to the game state they change.
 * OnInit sets up the player, the switches, the languages and the account in turn; after that,
 * click handlers do the work, and two events, a changed name and a successful account binding,
 * refresh their own labels. The switches hold no setting themselves: they read it from the sound
 * manager or from settingData, and read it again after a click. The automatic-attack unlock
 * decides which controls are visible and whether power saving may start.
 */
using SettingUI;

namespace Game.Meta;

/// <summary>Opens from the portrait in the top bar: the player's name, settings and account. Changes apply at once.</summary>
public sealed class SettingWindow : BattleWindow<SettingMainNode, SettingNode>
{
    private AccountData Account => educationData.accountData!;

    private SettingData Setting => educationData.settingData;

    /// <summary>
    /// Read afresh at each use. An unlock while the window is open therefore counts for the power
    /// saving click, but the buttons hidden in InitSwitches stay hidden until OnInit runs again.
    /// </summary>
    private bool FightsByHimself => educationData.unlockSystemDataRoot.autoAttackUnlockData.isUnlock;

    protected override void OnInit()
    {
        base.OnInit();
        InitPlayer();
        InitSwitches();
        InitLanguages();
        InitAccount();
        viewNode.redeemField.reload(educationNode, this);
        viewNode.feedbackBtn.Clicked.Add(static () => Feedback.MailSupport());
        viewNode.privicyBtn.Clicked.Add(static () => Pages.Open(UrlUtils.GamePrivacyPolicyUrl));
        viewNode.userAgreementBtn.Clicked.Add(static () => Pages.Open(UrlUtils.GameTermsOfUseUrl));
        viewNode.versionLabel.Text = LocalizedUtils.Format("当前版本：{0}", Device.AppVersion);
    }

    private void InitPlayer()
    {
        Scope.Listen(educationData.playerData, it => it.updateShowNameEvent += reloadNameView);
        // The event reports later changes, so the label needs this first call.
        reloadNameView();
        viewNode.portraitBtn.reload(educationNode);
        viewNode.titleNode.reload(educationNode);
        viewNode.userNameNode.Clicked.Add(static () => PopupManager.Instance.ShowWindow<NameModifyWindow>());
        viewNode.userIdNode.Text = $"{Account.orderId}";
        viewNode.userIdNode.Clicked.Add(onClickUserIdNode);
    }

    private void InitSwitches()
    {
        Switch(viewNode.musicBtn, SoundManager.getMusicSwitchSetting, SetMusic);
        Switch(viewNode.soundBtn, SoundManager.getSFXSwitchSetting, SetSounds);
        Switch(viewNode.autoAttackBossBtn, () => Setting.autoAttackBoss, educationData.setAutoAttackBossSetting);
        // The button shows the opposite of the stored value: with autoPause true it is unselected,
        // and a click passes goesOn = true and stores autoPause = false. Both lambdas must keep
        // the negation, or the button would contradict the setting.
        Switch(viewNode.autoPauseBtn, () => !Setting.autoPause, goesOn => educationData.setAutoPauseSetting(!goesOn));
        Switch(viewNode.autoToggleWeaponBtn, () => Setting.autoToggleWeapon, educationData.setAutoToggleWeaponSetting);
        // The wanted value is ignored because a click may open a question instead of changing the
        // type. The button then falls back to unselected, and toggleAIType selects it once the
        // player agrees.
        Switch(viewNode.aiTypeBtn, () => Setting.aiType == AIType.IgnoreWarn, _ => onClickAITypeBtn());
        Switch(viewNode.powerSavingBtn, () => Setting.powerSaving, educationData.setPowerSavingSetting);
        viewNode.enterPowerSavingBtn.Clicked.Add(onClickEnterPowerSavingBtn);
        viewNode.autoPauseBtn.Visible = viewNode.autoToggleWeaponBtn.Visible = viewNode.aiTypeBtn.Visible = FightsByHimself;
    }

    private void InitLanguages()
    {
        var languages = LocalizableDataHandler.Instance.GetLanguageList();
        viewNode.languageBtn.Offer(languages);
        // With a single language there is nothing to choose.
        viewNode.languageBtn.Visible = languages.Count > 1;
    }

    private void InitAccount()
    {
        Scope.Listen(Account, it => it.bindSuccAction += ShowAccount);
        ShowAccount();
        viewNode.accountBondageBtn.Clicked.Add(() => educationNode.tryBindAccount());
        viewNode.accountChangeBtn.Clicked.Add(() => educationNode.switchAccount(AccountBindType.Name));
        viewNode.deleteDataBtn.Clicked.Add(static () => PopupManager.Instance.ShowWindow<AccountDeleteWindow>());
    }

    /// <summary>Connects a button to a setting. After a click it shows the real value, which may not have changed.</summary>
    private static void Switch(Button button, Func<bool> isOn, Action<bool> set)
    {
        button.Selected = isOn();
        // The new value is the negation of the stored setting, not of the button's look. If set
        // refuses a change from false to true, isOn still gives false and the button stays
        // unselected.
        button.Clicked.Add(() =>
        {
            set(!isOn());
            button.Selected = isOn();
        });
    }

    private void SetMusic(bool on)
    {
        // Stored first, because the calls below are not given the new value.
        SoundManager.setMusicSwitchSetting(on);
        SoundManager.configMusic();
        educationNode.battleObject?.ResumeMusic();
        SoundManager.replayMusicAfterSetting(CommonDefine.BattleBGM); // without a battle
    }

    private static void SetSounds(bool on)
    {
        SoundManager.setSFXSwitchSetting(on);
        SoundManager.configSFX();
        GameSoundManager.playSFX(CommonDefine.ButtonClickSFX); // the switch's own click came too early
    }

    private void onClickAITypeBtn()
    {
        // The question is asked just when the type is Normal and viewedAIType is still false.
        // Going back to Normal needs no confirmation.
        if (Setting.viewedAIType || Setting.aiType != AIType.Normal)
        {
            toggleAIType();
            return;
        }

        // toggleAIType is handed over as the callback, so the setting stays as it is while the
        // question is open.
        PopupManager.Instance.ShowWindow(new SimpleAlertWindow(
            LocalizedUtils.StringForKey("鲁莽的自动攻击"),
            LocalizedUtils.StringForKey("开启后自动攻击在有攻击目标时，将会无视预警，鲁莽地攻击目标。确定要开启吗？"),
            SimpleAlertWindowType.CloseBtn, toggleAIType, okBtnTitle: LocalizedUtils.StringForKey("确认开启")));
    }

    private void toggleAIType()
    {
        educationData.viewAIType();
        // Subtracting enum values gives a number: from IgnoreWarn the result is 0, and from a type
        // with the value 0 it is IgnoreWarn. The swap relies on Normal being 0 and would not work
        // with a third type.
        educationData.setAITypeSetting(AIType.IgnoreWarn - Setting.aiType);
        // Needed after the confirmation, which comes when the click handler in Switch has already
        // read the old value.
        viewNode.aiTypeBtn.Selected = Setting.aiType == AIType.IgnoreWarn;
    }

    private void onClickEnterPowerSavingBtn()
    {
        if (!FightsByHimself)
        {
            // The stage in this text is fixed and does not follow the unlock condition, so a
            // change there must be repeated here.
            Toast.Show("15关之后才能开启省电模式哦～");
            return;
        }

        educationNode.uiNode.eduTab = EduTab.None;
        educationNode.battleObject.autoAttacking = true;
        educationNode.enterPowerSavingMode();
        PopupManager.Instance.HideAllWindow();
    }

    /// <summary>
    /// The name is the player's own text; escaping keeps the label from reading it as markup.
    /// </summary>
    private void reloadNameView() => viewNode.userNameNode.userNameLabel.Text = Markup.Escape(educationData.playerData.showName);

    private void onClickUserIdNode()
    {
        Device.Clipboard = viewNode.userIdNode.Text;
        Toast.Show("用户Id已复制");
    }

    private void ShowAccount()
    {
        // Without a binding the view keeps its initial look; this method handles just the step to
        // the bound state.
        if (!Account.hasBindAccount)
            return;

        viewNode.account.SelectedPage = "bound";
        // When BoundName is null, binds must hold at least one entry.
        viewNode.accountLabel.Text = Markup.Escape(Account.BoundName ?? Account.binds[0].name);
        viewNode.accountBondageBtn.Text = LocalizedUtils.StringForKey("账号已绑定");
        viewNode.accountBondageBtn.Greyed = true;
    }
}
