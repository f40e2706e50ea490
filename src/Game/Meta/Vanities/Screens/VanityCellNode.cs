/*
 * Shows one costume and is filled again whenever the list gives the card another one. The fixed
 * parts are set in reload, while events of the costume and the player's data call reloadView,
 * reloadTask or reloadHideBtn for the parts that change. Clicks don't alter the card directly:
 * they go to EducationData or open VanityBuyWindow, and the resulting events bring the new state
 * back. The figure is left out of reload, and ShowFigure loads it later.
 */
using EducationUI;

namespace EquipmentUI;

/// <summary>A costume's card: its description, and buttons to try it on, buy, wear and hide it.</summary>
public partial class VanityCellNode
{
    private EducationNode educationNode = null!;

    public VanityData vanityData { get; private set; } = null!;

    private EducationData educationData => educationNode.mainData;

    protected override void OnCreated()
    {
        // Added once here and not in reload, where they would pile up. They read the costume from
        // the property at the time of the click.
        node.hideBtn.Clicked.Add(onClickHideBtn);
        TouchBegan.Add(onTouchAction);
    }

    public void reload(EducationNode educationNode, VanityData vanityData, Action<VanityConfig> tryOn)
    {
        // Renewed before anything is bound, or a card used again would still react to its former
        // costume.
        Scope.Renew(educationNode);
        (this.educationNode, this.vanityData) = (educationNode, vanityData);
        var config = vanityData.config;

        // Opening the list counts its lower prices as seen. Their dots stay on the cards, or he wouldn't know what has called him.
        node.isRedPoint.SelectedPage = "none";
        // Once the page is "redPoint", later changes of the badge are ignored, which keeps the dot
        // after the offer was marked as seen. That is why the page is reset to "none" above, for
        // the next costume.
        var badge = Scope.BindBadge(RedPointKey.Vanity + vanityData.id, changed =>
        {
            if (node.isRedPoint.SelectedPage != "redPoint")
                node.isRedPoint.ShowBadge(changed);
        });
        Scope.Listen(vanityData, it =>
        {
            it.gainAction += _ =>
            {
                reloadView();
                // Skips the test above: after a purchase the dot for the lower price has to give
                // way to the badge's present state.
                node.isRedPoint.ShowBadge(badge);
            };
            it.removeAction += _ => reloadView();
            it.equipEvent += reloadView;
            it.unequipEvent += reloadView;
            it.unlockHalfCostAction += _ => reloadView();
        });
        Scope.Listen(educationData, it =>
        {
            // The event comes for any costume, so the card ignores its arguments and reads its own
            // state.
            it.hideVanityEvent += (_, _) => reloadHideBtn();
            it.statAction += statAction;
        });
        Scope.OnSingleClick(node.btn.Clicked, clickBtnEvent);
        Scope.On(node.iconNode.Clicked, () => tryOn(config));
        Scope.On(node.figure.Clicked, () => tryOn(config));

        (node.titleLabel.Text, node.quipLabel.Text) = (vanityData.name, vanityData.actualDesc);
        node.iconNode.reload(config);
        // Hides the figure that a used card still has from its former costume, until VanityNode
        // calls ShowFigure in a later frame.
        node.figure.graph.Visible = false;
        node.scene.mood.SelectedIndex = VanityFigureNode.MoodOf(config);
        node.channelBtn.reload(educationNode, DressChannel.Of(config));
        Scope.EverySecond(updateChannel);
        List<string> lines =
        [
            LocalizedUtils.Format("获得作用:{0}", vanityData.propertyDesc),
            .. config.Caps.Select(static cap => LocalizedUtils.Format("穿戴作用:{0}", cap.actualDesc)),
        ];
        node.descLabel.Text = string.Join('\n', lines);
        reloadView();
        reloadHideBtn();
    }

    public void ShowFigure() => node.figure.reload(vanityData.config);

    public void reloadView()
    {
        // The order matters: the first two cases take out costumes that aren't owned, so the last
        // one means owned but not worn.
        node.status.SelectedPage = vanityData switch
        {
            { status: VanityStatus.Lock } => "locked",
            { status: VanityStatus.Unlock } => "unlocked",
            { equiped: true } => "equiped",
            _ => "gained",
        };
        node.btn.priceBtn.Text = ObjectConvert.toMPLString(vanityData.isHalfCost ? vanityData.halfCost : vanityData.cost);
        reloadTask();
    }

    /// <summary>
    /// One button for buying, putting on and taking off. A locked costume is only marked as viewed.
    /// The first check covers the shop as a whole; the costume's own channel is checked just for
    /// buying, so a closed channel doesn't stop him from wearing what he owns.
    /// </summary>
    public void clickBtnEvent()
    {
        if (educationNode.checkRewardChannelFobbiden(RewardChannel.Vanity))
            return;

        onTouchAction();
        if (vanityData.alreadyOwned)
            GameSoundManager.playSFX("Dress");
        if (vanityData.equiped)
            educationData.unequipVanity(vanityData);
        else if (vanityData.alreadyOwned)
            educationData.equipVanity(vanityData);
        else if (vanityData.status == VanityStatus.Unlock && !educationNode.checkRewardChannelFobbiden(vanityData.config.channel))
            PopupManager.Instance.ShowWindow(new VanityBuyWindow(vanityData));
    }

    private void updateChannel()
    {
        var (config, button) = (vanityData.config, node.channelBtn);

        // Costumes from the event of second-hand costumes can also be bought here while it is open.
        node.channel.SelectedPage = config.channel == RewardChannel.HD18 && button.CanGoToEvent ? "sale" : DressChannel.Of(config).Page;
        // Three cases: no run gives an empty text, an open run the time left, and a run that is
        // over a note that it has ended.
        node.timeLabel.Text = button.Source is not { OpenData: { } run } ? ""
            : button.Source.IsOpen() ? LocalizedUtils.Format("限时: {0}", DateTimeFormatter.Default2Unit.GetFormatString(run.remainTime))
            : LocalizedUtils.StringForKey("活动已结束");
    }

    private void onTouchAction() => educationData.viewVanity(vanityData);

    private void statAction(TaskParameters ps)
    {
        if (ps.type == vanityData.config.halfCostTaskType)
            reloadTask();
    }

    private void reloadTask()
    {
        var target = vanityData.config.halfCostExpLevel;
        // The cast keeps the fraction: level 3 of 4 gives 0.75, where whole numbers would give 0.
        // A target of 0 counts as done, which also avoids dividing by it.
        var share = vanityData.isHalfCost || target == 0 ? 1 : (float)vanityData.halfCostLevel / target;
        node.offer.SelectedPage = vanityData.alreadyOwned || !vanityData.config.canHalfCost ? "none" : vanityData.isHalfCost ? "open" : "task";
        // The share is scaled to the bar's own maximum: 0.75 with a maximum of 100 sets 75.
        node.taskProgressBar.Value = share * node.taskProgressBar.Max;
        node.taskLabel.Text = LocalizedUtils.Format("半价购买:{0}", FloatConvert.rateString(share));
    }

    private void reloadHideBtn() => node.hideBtn.Selected = vanityData.hide;

    private void onClickHideBtn()
    {
        // Copied to locals because the answer comes later, when the card may already show another
        // costume.
        var (hub, costume) = (educationData, vanityData);
        reloadHideBtn(); // the tick changes only after the player's answer
        // Showing the costume again needs no question; only hiding it does.
        if (costume.hide)
        {
            hub.setVanityHide(costume, false);
            return;
        }

        PopupManager.Instance.ShowWindow(new SimpleAlertWindow(
            LocalizedUtils.StringForKey("隐藏时装形象"), LocalizedUtils.Format("是否要隐藏当前穿戴的【{0}】形象展示?", costume.name),
            SimpleAlertWindowType.CloseBtn, () => hub.setVanityHide(costume, true), okBtnTitle: LocalizedUtils.StringForKey("确认")));
    }
}
