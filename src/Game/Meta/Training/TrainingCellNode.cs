using EducationUI;

namespace TrainingUI;

/// <summary>One training. A tap buys a level; holding the button buys ever more, until the gold runs out.</summary>
public partial class TrainingCellNode
{
    private EducationNode educationNode = null!;
    private LongPressGesture2 longPressGesture = null!;

    public TrainingData trainingData { get; private set; } = null!;

    public double cost => educationData.getTrainCost(trainingData);

    private EducationData educationData => educationNode.mainData;

    private bool CanPay => educationData.totalShowGold >= cost;

    private MindData? MindThatRaisesCap => educationData.unlockSystemDataRoot.mindUnlockData.isUnlock
        ? educationNode.uiNode.talentNode.mindNode.Find(static mind => mind.canUpgradeTraining && mind.status != MindStatus.MaxLevel)
        : null;

    private VipData? LevelThatRaisesCap => educationData.NextVipLevelWith(VIPSkill.TrainLevelLimit);

    public void reload(EducationNode educationNode, TrainingData trainingData)
    {
        Scope.Renew(educationNode);
        this.educationNode = educationNode;
        this.trainingData = trainingData;
        type.SelectedPage = trainingData.config.type;
        nameLabel.Text = trainingData.config.localizedTitle;
        ListenToButton();
        upgradeBtn.Clicked.Add(ShowHowToRaiseCap);
        Scope.BindResource(Resource.Gold, reloadGold);
        Scope.Listen(educationData, it => it.resetEndEvent += reloadView);
        Scope.Listen(educationNode.uiNode, it => it.tabChangeEvent += (_, tab) =>
        {
            if (tab == EduTab.Training)
                reloadView();
        });
        reloadView();
    }

    public void cancelLongPress() => longPressGesture.cancel();

    private void ListenToButton()
    {
        longPressGesture = new LongPressGesture2(btn) { triggerTime = 0.5f, intervalTime = 0.075f, endTime = 0.25f };
        longPressGesture.startEvent += OnPress;
        longPressGesture.clickEvent += Train;
        longPressGesture.updatePrepareEvent += progress => Swell(Math.Max(0, 2 * progress - 1));
        longPressGesture.updateStayOverEvent += Swell;
        longPressGesture.endEvent += () => Swell(0);
        Scope.Defer(longPressGesture.Dispose);
    }

    private void OnPress()
    {
        GuideDataHandler.PostNotification(GuideNotification.ClickTrainingCellNodeBtnNotification);
        if (CanPay)
            return;

        cancelLongPress();
        educationNode.goldNotEnough();
    }

    private void Train(bool isHeld)
    {
        if (!trainingData.isMaxLevel && CanPay)
        {
            educationData.upgradeTraining(trainingData);
            GameSoundManager.playSFX("TrainingStrike");
            runClickEffect();
            if (!isHeld)
                clickAnime.Play();
            if ((type.SelectedPage == "attack" ? practice.punch : practice.gush) is { Playing: false } practised)
                practised.Play();
        }
        else if (isHeld)
            cancelLongPress();
        else if (!trainingData.isMaxLevel)
            educationNode.goldNotEnough();
    }

    private void Swell(float share)
    {
        iconNode.Scale = new Vector2(1 + 0.1f * share);
        valueLabel.Scale = new Vector2(1 + 0.4f * share);
    }

    private void reloadView()
    {
        var now = educationData.GetTrainedValue(trainingData, trainingData.effect);
        var next = educationData.GetTrainedValue(trainingData, trainingData.nextEffect);
        btn.costLabel.Text = ObjectConvert.toMPString(cost);
        valueLabel.Text = Math.Round(now) == 0 ? "0" : $"+{(long)now}";
        additionValueLabel.Text = "+" + ObjectConvert.toMPString(next - now);
        showAddition.SelectedIndex = trainingData.level == 0 ? 1 : 0;
        levelLabel.Text = trainingData.isMaxLevel
            ? LocalizedUtils.Format("等级[color=#ff2f2f]{0}[/color]/{1}", trainingData.level, trainingData.maxLevel)
            : LocalizedUtils.Format("等级{0}/{1}", trainingData.level, trainingData.maxLevel);
        maxLevel.SelectedIndex = trainingData.isMaxLevel ? 1 : 0;
        canUpgrade.SelectedIndex = trainingData.isMaxLevel && (MindThatRaisesCap != null || LevelThatRaisesCap != null) ? 1 : 0;
        reloadGold();
    }

    private void ShowHowToRaiseCap()
    {
        if (MindThatRaisesCap is { } mind)
        {
            ShowMind(mind);
        }
        else if (LevelThatRaisesCap is { } level && !educationNode.checkRewardChannelFobbiden(RewardChannel.Vip))
        {
            educationNode.uiNode.eduTab = EduTab.None;
            PopupManager.Instance.ShowWindow(new VipWindow { curData = level });
        }
    }

    private void ShowMind(MindData mind)
    {
        var talents = educationNode.uiNode.talentNode;
        educationNode.uiNode.eduTab = EduTab.Talent;
        talents.page.SelectedPage = "mind";
        educationNode.setGesture(talents.mindNode.scrollToView(mind)?.upgradeBtn);
    }

    private void reloadGold() => goldEnough.SelectedIndex = CanPay ? 1 : 0;

    /// <summary>Sends an orb to the Focus bar, which then counts the level.</summary>
    private void runClickEffect()
    {
        reloadView();
        var target = educationNode.uiNode.trainingNode.bookTabBtn;
        if (!educationData.trainingDataRoot.canUpgradeTrainingLevel && !target.IsBehind)
            return;

        if (educationNode.popLightGlobNode() is not { } orb)
        {
            target.runGetAnime();
            return;
        }

        UIRoot.Instance.AddChild(orb);
        orb.Position = btn.ToRoot(btn.Size / 2);
        orb.moveTo(target.ToRoot(target.Size / 2), () =>
        {
            target.runGetAnime();
            educationNode.pushLightGlobNode(orb);
        });
    }
}
