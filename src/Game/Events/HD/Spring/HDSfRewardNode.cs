namespace HDUI;

/// <summary>The page of the crackers. A draw is given first; then the string burns and the word lights up.</summary>
public sealed partial class HDSfRewardNode : EventPage<HDData>
{
    private const float StringScale = 2.1f;

    private readonly Dictionary<HDSfPhaseData, HDSfPhaseNode> rows = [];
    private SkeletonAnimation? crackers;

    public bool inAni => touchGraph.Visible;

    private HDContentData Content => Event.currData!;

    protected override void Show()
    {
        crackers = UIEffect.Show("eft_ui_10", bannerNode, bannerNode.Size / 2, StringScale);
        enterNormal();
        rewardList.Fill(
            Content.sfActivePhase, (HDSfPhaseNode row, HDSfPhaseData phase) => (rows[phase] = row).reload(educationNode, phase));
        itemList.Fill(Content.sfDrawRewardList, (HDRouletteItemNode cell, HDSfDrawRewardData cracker) => cell.reload(cracker));
        Scope.On(moreRewardBtn.Clicked, () =>
            PopupManager.Instance.ShowWindow(new HDSfRewardInfoWindow(Event, Content.sfDrawRewardList)));
        Scope.On(pointPurchaseBtn.Clicked, () => new PointSale(educationNode, Event).Offer(pointPurchaseBtn));
        Scope.On(drawBtn.Clicked, Draw);
        Scope.BindResource(Resource.Gem, ShowGems);
        Scope.Listen(Event, it => it.changeCountAction += _ => ShowPoints());
        drawBtn.Icon = Resource.getResourceIcon(Event.resourceType);
        ShowPoints();
    }

    private void ShowGems()
    {
        var (gems, price) = (educationData.totalShowGem, Event.config.exchange.gem);
        pointPurchaseBtn.Text = $"{ObjectConvert.toMPString(gems)}/{price}";
        hasGems.SelectedIndex = gems >= price ? 1 : 0;
    }

    private void ShowPoints()
    {
        drawBtn.ShowTickets(Event.hdPoint);
        restLabel.Text = LocalizedUtils.Format("还剩{0}/{1}件", Content.sfRewardPool.Count, Content.sfDrawReward.Count);
    }

    private void Draw()
    {
        if (inAni)
            return;

        if (Content.sfRewardPool.Count == 0)
            Toast.Show("奖励已经全部抽取了！");
        else if (Event.hdPoint < 1)
            educationNode.ResourceNotEnough(Event.resourceType);
        else if (educationData.drawHDSf(Event) is { } cracker)
            Light(cracker);
    }

    private void Light(HDSfDrawRewardData cracker)
    {
        educationData.removeHDCount(1, Event);
        var result = educationNode.Keep(ResultOf(cracker, educationData.GiveOfEvent(Event, cracker.reward)));

        touchGraph.Visible = true;
        GameSoundManager.playSFX("Firecracker");
        var burnTime = crackers?.setAnimation("ui1", false) ?? 0;
        var burning = Scope.Fresh(nameof(Light));
        burning.After(burnTime, Finish);
        burning.On(touchGraph.Clicked, Finish);

        void Finish()
        {
            Scope.Drop(nameof(Light));
            enterNormal();
            PopupManager.Instance.ShowWindow(result);
        }
    }

    private void enterNormal()
    {
        touchGraph.Visible = false;
        crackers?.setAnimation("hold", true);
    }

    private RewardWindow ResultOf(HDSfDrawRewardData cracker, SimpleRewardListConfig reward)
    {
        if (cracker.wordConfig is not { } word)
            return new RewardWindow(reward) { bgType = RewardWindowBgType.SpringFestival };

        var wordNode = HDSfWordNode.CreateInstance()!;
        wordNode.reload(word);
        return new HDSfRewardWindow(reward, wordNode, wordNode.Text, () =>
        {
            if (IsDisposed || cracker.phaseData is not { } phase)
                return;

            GObjectConvert.scrollToCenter(rewardList, rows[phase]);
            rows[phase].reloadStatus();
        });
    }
}
