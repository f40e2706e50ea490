/*
 * Runs a card game on nine cards, some holding friends and the rest keys. OnInit deals the cards
 * before it fills in status, rates and silver, because ShowStatus reloads the dealt cards. A click
 * on the open button runs Draw, which either takes a friend card and chases it towards SendFriend,
 * or settles the chest with PayOut and chases a key towards SendKey. The payment is booked before
 * the key flies, and `paid` holds it so that CloseBtnEvent can still show it.
 * currentSelectFriendCount determines the rate, and through it the reward and the silver.
 */
using TourUI;

namespace Game.Modes;

/// <summary>The friend chest: each drawn friend raises the multiplier, and the key pays the chest's contents.</summary>
public sealed partial class TourChestWindow(TourRewardData openRewardData) : BattleWindow<TourChestMainNode, TourChestNode>
{
    private const int Cards = 9;

    /// <summary>Number of multipliers at the end that are shown in gold.</summary>
    private const int GoldenRates = 3;

    private List<TourChestCellNode> cellNodes = [], friendNodes = [], keyNodes = [];
    private int _minOpenCount;

    /// <summary>What the chest has paid, until the player sees it.</summary>
    private SimpleRewardListConfig? paid;

    /// <summary>Number of friends drawn since the window opened.</summary>
    public int currentSelectFriendCount { get; private set; }

    /// <summary>
    /// With no friend drawn the factor is 1. Otherwise the count minus one is the index, capped at
    /// the last rate: two friends give Rates[1].
    /// </summary>
    public float getFinalRate => currentSelectFriendCount == 0 ? 1 : Rates[Math.Min(currentSelectFriendCount, Rates.Count) - 1];

    private TourFriendChestData Chest => educationData.tourDataRoot.friendChest;

    /// <summary>
    /// The house index is capped at the last configured house, so a player beyond the table keeps
    /// that house's rates.
    /// </summary>
    private List<float> Rates => openRewardData.config.house[
        Math.Min(educationData.houseDataRoot.currentHouse, openRewardData.config.house.Count - 1)].rate;

    /// <summary>
    /// Computed again on each read with the rate of that moment, so PayOut keeps one result in a
    /// local before it adds to it.
    /// </summary>
    private SimpleRewardListConfig reward => educationData.getFriendChestReward(openRewardData, getFinalRate);

    private double Silver => reward.FirstOrDefault()?.count ?? 0;

    /// <summary>A player who doesn't wait for the key's flight also sees what he has got.</summary>
    public override void CloseBtnEvent()
    {
        if (paid != null)
            PopupManager.Instance.ShowWindow(new RewardWindow(paid));
        paid = null;
        base.CloseBtnEvent();
    }

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.openBtn.Clicked.Add(Draw);
        viewNode.inviteBtn.Clicked.Add(educationNode.inviteByDeeplink);
        chestSa = SkeletonAnimation_Init.getSkeletonAnimationGGraph(Figure, viewNode.chestGraph, ChestScale)!;
        chestSa.setAnimation("ui4", true);
        Deal();
        ShowStatus();
        ShowRates();
        ShowSilver(Silver);
        // Besides the countdown, the tick notices that the chest has become open while the page
        // still says Unlock, and then redraws the status once, since that changes the page.
        Scope.EverySecond(() =>
        {
            if (Chest.status != TourFriendChestStatus.Open)
                viewNode.timeLabel.Text =
                    LocalizedUtils.Format("{0}后刷新", DateTimeFormatter.Default.GetFormatString(Chest.timeObj.remainTime));
            else if (viewNode.status.SelectedPage == nameof(TourFriendChestStatus.Unlock))
                ShowStatus();
        });
    }

    /// <summary>
    /// The first cards go to friends and the others are keys: with 4 friends, cards 1 to 4 and 5 to
    /// 9. Nine or more friends leave no key at the start. The friends are copied into a new list
    /// because each random pick removes its entry, which keeps one entry from landing on two cards.
    /// </summary>
    private void Deal()
    {
        var friends = educationData.friendData.Friends.ToList();
        cellNodes = [.. Enumerable.Range(1, Cards).Select(number => viewNode.GetChild<TourChestCellNode>($"guessNode{number}")!)];
        (friendNodes, keyNodes) = ([.. cellNodes.Take(friends.Count)], [.. cellNodes.Skip(friends.Count)]);
        foreach (var card in friendNodes)
            card.model = friends.getRandomOneByRemove();
        _minOpenCount = educationData.ensureTourChestMinOpenCount(friendNodes.Count);
    }

    private void ShowStatus()
    {
        viewNode.status.SelectedPage = $"{Chest.status}";
        viewNode.tipsLabel.Text = Chest.status switch
        {
            TourFriendChestStatus.Lock => LocalizedUtils.Format(
                "拥有{0}/{1}个好友即可打开", IntConvert.colorString(educationData.friendData.Friends.Count), Chest.config.unlockFriend),
            TourFriendChestStatus.Unlock => LocalizedUtils.Format("拥有9个好友同玩，有机会获得{0:0}倍加成及5星卡包！", Rates[^1]),
            _ => LocalizedUtils.Format("每抽取一个好友，获得倍数加成，抽到钥匙则打开宝箱"),
        };
        foreach (var card in cellNodes)
            card.reload(educationData, Chest.status == TourFriendChestStatus.Open);
    }

    /// <summary>
    /// The highlighted cell is the one whose index plus one equals the number of friends drawn, so
    /// none is highlighted before the first draw. With 9 rates, indexes 6 to 8 are yellow.
    /// </summary>
    private void ShowRates() => viewNode.rateNode.rateList.Fill(Rates, (TourChestRateCellNode cell, float rate, int index) =>
    {
        cell.rateLabel1.Text = $"x{rate:0}";
        cell.selected.SelectedIndex = currentSelectFriendCount == index + 1 ? 1 : 0;
        cell.hasCard.SelectedIndex = index == Rates.Count - 1 ? 1 : 0;
        cell.textColorStatus.SelectedPage = index < Rates.Count - GoldenRates ? "White" : "Yellow";
    });

    private void ShowSilver(double silver) =>
        viewNode.resourceNode.countLabel.Text = ObjectConvert.toMPLString(Math.Round(silver));

    private void Draw()
    {
        if (IsDrawing)
            return;

        // Set before anything else happens, so that a second click during the chase can't draw or
        // pay again.
        IsDrawing = true;
        // The key comes once the required number of friends is drawn, or earlier if no friend card
        // is left.
        if (currentSelectFriendCount >= _minOpenCount || friendNodes.Count == 0)
        {
            PayOut();
            Chase(keyNodes.getRandomOne()!, SendKey);
            return;
        }

        var card = friendNodes.getRandomOneByRemove()!;
        // A drawn card changes from the friends to the keys. Even if nine friends were dealt, the
        // random choice of a key therefore finds a card.
        keyNodes.Add(card);
        Chase(card, SendFriend);
    }

    /// <summary>
    /// Settles the chest in one go: the same instantiated reward is claimed and kept for display,
    /// so the player sees what was booked. The configured extra reward is added only after nine
    /// drawn friends. The cost is the whole stock of the chest resource, not one unit.
    /// </summary>
    private void PayOut()
    {
        var prize = reward;
        if (currentSelectFriendCount >= Cards)
            prize.add(openRewardData.config.reward);
        paid = educationData.instantiateReward(prize);
        educationData.claimReward(paid, RewardChannel.Tour);
        educationData.costResource(Resource.FriendChest, educationData.resourceCount(Resource.FriendChest));
        educationData.closeTourChest();
    }
}
