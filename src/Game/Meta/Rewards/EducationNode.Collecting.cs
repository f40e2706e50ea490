using CommonUI;

namespace EducationUI;

/// <summary>Animations of gained rewards: they burst out of their place and fly to their counter or button.</summary>
public partial class EducationNode
{
    private const int OnTop = 100;
    /// <summary>Until the first piece arrives.</summary>
    public const float FlightTime = 2 * FlyTime;

    private const float FlyTime = 8 / 15f;
    private const float DropScale = 0.7f;
    private const int Burst = 5;
    private const int MostPieces = 100;

    // The counters of the visible top bar.
    public BattleResourceNode topResourceNode1 => curTopNode.resourceNode1;

    public BattleResourceNode topResourceNode2 => curTopNode.resourceNode2;

    public BattleResourceNode topResourceNode3 => curTopNode.resourceNode3;

    public BattleResourceNode otherResourceNode => curTopNode.otherResourceNode;

    public BattleResourceNode otherResourceNode1 => curTopNode.otherResourceNode1;

    public BattleResourceNode goldNode => topResourceNode1;

    public BattleResourceNode honorNode => topResourceNode3;

    /// <summary>
    /// The counter or button to which a resource flies; null if it has none. Prefers a counter on an open page or window.
    /// </summary>
    public UIObject? getResourceTargetGObj(int resourceType) => resourceType switch
    {
        Resource.Gold or Resource.BattleGold => goldNode.iconNode,
        Resource.Gem => topResourceNode2.iconNode,
        Resource.Honor => honorNode.iconNode,
        Resource.Shield => otherResourceNode1.iconNode,
        Resource.LGPoint => otherResourceNode.iconNode,
        Resource.Dice => uiNode.tourNode is { Visible: true } tour ? tour.diceNode.btn : uiNode.tourTabBtn,
        Resource.FriendChest => uiNode.tourNode?.bg.chestNode,
        Resource.VIPPoint => curTopNode.vipEntryBtn,
        Resource.Contribution or Resource.InternalForce when uiNode.eduTab == EduTab.Talent => uiNode.talentNode.CounterOf(resourceType),
        Resource.ClanExp when ClanTaskWindow.ExpBar is { } bar => bar,
        Resource.Contribution or Resource.InternalForce or Resource.ClanExp or Resource.ClanPoint => uiNode.talentTabBtn,
        Resource.Iron or Resource.WeaponExpJuan => uiNode.equipmentTabBtn,
        Resource.BPPoint => BattlePassPointTarget,
        Resource.TrialEnergy or Resource.PvpTrialEnergy => uiNode.trialTabBtn,
        _ when EventWindow.CounterOf(resourceType) is { } counter => counter,
        _ when Resource.isKey(resourceType) =>
            uiNode.eduTab == EduTab.Store ? uiNode.storeNode.tabList.GetChildAt(StoreUI.StoreMainNode.ChestPageIndex) : uiNode.storeTabBtn,
        _ when ResourceConvert.isChip(resourceType) => uiNode.equipmentTabBtn,
        _ when Resource.isHDPoint(resourceType) => uiNode.hdBtn,
        _ => null,
    };

    /// <param name="startPos">In the coordinates of this node.</param>
    public void runBattleGoldCollectAnimation(Vector2 startPos, bool isBoss, UIObject? targetNode = null, int count = 3) =>
        Drop(Resource.Gold, startPos, isBoss, targetNode, count);

    public void runBattleBattleGoldCollectAnimation(Vector2 startPos, bool isBoss, UIObject? targetNode = null, int count = 3) =>
        Drop(Resource.BattleGold, startPos, isBoss, targetNode, count);

    public void runBattleHonorCollectAnimation(Vector2 startPos, bool isBoss, UIObject? targetNode = null, int count = 3) =>
        Drop(Resource.Honor, startPos, isBoss, targetNode, count);

    /// <summary>Only applies to resources and chips; other rewards don't fly.</summary>
    public void runResourceCollectAnimation(ItemNode itemNode)
    {
        if (itemNode.rewardCfg is { rewardType: SimpleRewardType.Resource or SimpleRewardType.EquipmentChip } reward)
            runResourceCollectAnimation(itemNode, FliesAs(reward), reward.count);
    }

    /// <summary>
    /// Larger amounts send more icons, limited by how many of the same kind are already flying. The counter shows the new amount
    /// when the first icon arrives.
    /// </summary>
    public void runResourceCollectAnimation(UIObject startObj, int resourceType, double resourceCount, Action? callBack = null) =>
        runResourceCollectAnimation(MiddleOf(startObj), resourceType, resourceCount, callBack);

    /// <param name="start">In coordinates of the whole screen.</param>
    public void runResourceCollectAnimation(Vector2 start, int resourceType, double resourceCount, Action? callBack = null)
    {
        if (resourceCount <= 0 || getResourceTargetGObj(resourceType) is not { } target)
        {
            Arrive();
            return;
        }

        var icon = Resource.getResourceIcon(resourceType);
        var inAir = UIRoot.Instance.Children.Count(thing => thing is UnitItemNode piece && piece.iconNode.Url == icon);
        var pieces = (int)Math.Clamp(12 * Math.Log(resourceCount) - 50, Burst, Math.Max(Burst, MostPieces - inAir));
        runResourceCollectAnimationDetailAsINode(start, MiddleOf(target), pieces, pieces * 2.5f + 100, resourceType, () =>
        {
            GameSoundManager.playSFX("Coins");
            UIAction.runBumpAction(target);
            Arrive();
        });

        void Arrive()
        {
            callBack?.Invoke();
            mainData.clearTempResource(resourceType);
        }
    }

    /// <param name="callBack">Called when the first icon arrives.</param>
    public void runResourceCollectAnimationDetailAsINode(
        Vector2 startXY, Vector2 targetXY, int coinNum = 20, float radius = 150, int resourceType = Resource.Gold, Action? callBack = null)
    {
        var url = Resource.getResourceIcon(resourceType);
        for (var i = 0; i < coinNum; i++)
            playItemFlyToPos(
                url, startXY, Around(startXY, radius, radius * 2), targetXY, i * 0.5f / coinNum, callBack: i == 0 ? callBack : null);
    }

    /// <summary>Rewards that come by mail fly to the mail button.</summary>
    public void runGetResourceAnimation(ItemNode itemNode)
    {
        if (itemNode.rewardCfg is { rewardType: SimpleRewardType.GetProp or SimpleRewardType.GetResource or SimpleRewardType.GetBucket })
            FlyCopy(itemNode, curTopNode.playerNode.mailBtn);
    }

    /// <summary>A copy of the reward's picture grows in its cell, flies to the target, and vanishes there with a spark.</summary>
    public void FlyCopy(ItemNode cell, UIObject target, Action? arrived = null)
    {
        if (popItemNode() is not { } copy)
        {
            arrived?.Invoke();
            return;
        }

        var end = MiddleOf(target);
        copy.hideBg.SelectedIndex = copy.hideStar.SelectedIndex = copy.hideLabel.SelectedIndex = 1;
        copy.reload(cell.rewardCfg!);
        copy.showInfoBtn.SelectedIndex = 0;
        copy.SetPivot(0.5f, 0.5f, asAnchor: true);
        (copy.Position, copy.SortingOrder, copy.Touchable) = (MiddleOf(cell), OnTop, false);
        UIRoot.Instance.AddChild(copy);
        UIAction.createSequence(copy)
            .Append(UITweenConvert.scaleTo(copy, new Vector2(1.5f), 1 / 3f).WithEase(Ease.OutSine))
            .Append(UITweenConvert.scaleTo(copy, Vector2.One, 0.75f).WithEase(Ease.InQuint))
            .Join(UITweenConvert.moveTo(copy, end, 0.75f).WithEase(Ease.InQuint))
            .Call(() =>
            {
                pushItemNode(copy);
                if (destroying)
                    return;

                UIEffect.Play(UIEffect.Arrival, UIRoot.Instance, end);
                arrived?.Invoke();
            });
    }

    /// <summary>
    /// Sends one icon: it first jumps to a point nearby, then flies to its target. All points are in coordinates of the whole
    /// screen.
    /// </summary>
    public void playItemFlyToPos(
        string url, Vector2 bornPos, Vector2 startPos, Vector2 targetPos, float startDelay = 0, float flyTime = FlyTime,
        float startTime = FlyTime, Action? callBack = null)
    {
        if (popUnitItemNode() is not { } piece)
        {
            callBack?.Invoke();
            return;
        }

        piece.iconNode.Url = url;
        piece.SortingOrder = OnTop;
        piece.Touchable = false;
        piece.Position = bornPos;
        UIRoot.Instance.AddChild(piece);
        UIAction.createSequence(piece)
            .Wait(startDelay)
            .Append(UITweenConvert.moveTo(piece, startPos, startTime).WithEase(Ease.OutQuart))
            .Append(UITweenConvert.moveTo(piece, targetPos, flyTime).WithEase(Ease.InQuart))
            .Call(() =>
            {
                pushUnitItemNode(piece);
                if (!destroying)
                    callBack?.Invoke();
            });
    }

    private static int FliesAs(SimpleRewardConfig reward) =>
        reward.rewardType == SimpleRewardType.Resource ? reward.rewardId : Resource.Q0ArmorChip;

    private static Vector2 MiddleOf(UIObject shown) => shown.ToRoot(shown.Size / 2);

    private static Vector2 Around(Vector2 middle, float nearest, float farthest) =>
        middle + FloatConvert.toV2(FloatConvert.toCCRandom01(MathF.Tau)) * (nearest + FloatConvert.toCCRandom01(farthest - nearest));

    /// <summary>Sends the icons of a defeated foe. A boss gives four more bursts.</summary>
    private void Drop(int resourceType, Vector2 startPos, bool isBoss, UIObject? targetNode, int count)
    {
        if (PowerSavingManager.PowerSaveMode || (targetNode ?? getResourceTargetGObj(resourceType)) is not { } target)
            return;

        var (from, to) = (ToRoot(startPos), MiddleOf(target));
        Scatter(resourceType, from, to, count);
        for (var i = 1; isBoss && i <= 4; i++)
            UIAction.runDelayAction(this, i * 0.1f, () => Scatter(resourceType, from, to, Burst));
    }

    private static void Scatter(int resourceType, Vector2 from, Vector2 to, int pieces)
    {
        if (Global.Instance.locusNode is not { } layer
            || ObjectDataHandler.Instance.GetObjectConfig(ObjectType.Resource, resourceType) is not { } thing)
            return;

        for (var i = 0; i < pieces; i++)
            Global.Instance.SetLocusAnimation(
                layer.FromRoot(from), layer.FromRoot(to), thing, pivotAsAnchor: true, random: false, DropScale, "locus2");
    }
}
