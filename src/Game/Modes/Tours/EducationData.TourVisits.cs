using Messages;

namespace Game.State;

/// <summary>The tour's actions with other players: raids, ruins, and the friend chest.</summary>
public partial class EducationData
{
    private const float BlockedRuinShare = 0.5f;

    public void beginRob(TourData cell, FriendModel? friend)
    {
        cell.beginRob(friend);
        saveTour();
    }

    public void beginRuin(TourData cell, FriendModel? friend)
    {
        cell.beginRuin(friend);
        saveTour();
    }

    public void changeRuinTarget(TourData cell, FriendModel? friend)
    {
        cell.changeRuinTarget(friend);
        saveTour();
    }

    /// <summary>Pays the result that was drawn for this visit, and reports the raid to the victim.</summary>
    public SimpleRewardListConfig endRob(TourData cell)
    {
        var rate = VisitRate(cell, cell.diceRewardData!.config.rob?.getRobProbConfig(cell.robId)?.rate ?? 1);
        var reward = instantiateReward(cell.diceRewardData.rewardList * rate);
        claimReward(reward, RewardChannel.Tour, temp: true);
        TellVictim(cell, FriendMsg.Rob, new()
        {
            ["rate"] = rate,
            ["cnt"] = Math.Ceiling(reward.FirstOrDefault()?.count ?? 0),
            ["hl"] = houseDataRoot.currentHouse,
        });
        cell.endRob();
        exitTour(cell);
        return reward;
    }

    /// <param name="ruinSucc">Whether no shield protected the house.</param>
    public SimpleRewardListConfig endRuin(TourData cell, HousePartData part, bool ruinSucc = false)
    {
        var reward = instantiateReward(cell.diceRewardData!.rewardList * VisitRate(cell, ruinSucc ? 1 : BlockedRuinShare));
        claimReward(reward, RewardChannel.Tour);
        TellVictim(cell, FriendMsg.Ruin, new() { ["partId"] = part.id, ["level"] = 1, ["succ"] = ruinSucc });
        cell.endRuin();
        exitTour(cell);
        return reward;
    }

    /// <summary>Starts the ruin of a cell, against an invented player if no real one is given.</summary>
    public void continueTourEvent(FriendModel? friend, TourData? cell = null)
    {
        if ((cell ?? getCurTourData()) is not { diceRewardType: TourRewardType.ruin } entered)
            return;

        beginRuin(entered, string.IsNullOrEmpty(friend?.UserId) ? getFakeFriend() : friend);
        OfferLoot(entered);
    }

    /// <summary>Starts the raids and ruins again that were open when the game ended, with the same results.</summary>
    public void ResumeTourVisits()
    {
        foreach (var cell in OpenVisits())
        {
            if (cell.diceRewardType is not (TourRewardType.rob or TourRewardType.ruin))
                exitTour(cell);
            else if (cell.diceRewardType == TourRewardType.rob || cell.friend.IsChosen)
                OfferLoot(cell);
            else
                FindRuinTarget(cell);
        }
    }

    public void closeTourChest()
    {
        tourDataRoot.friendChest.closeChest();
        saveTour();
    }

    /// <summary>The number of the pick that opens this chest; -1 if there are no friends to pick.</summary>
    public int ensureTourChestMinOpenCount(int friendCellCount)
    {
        saveTour();
        return tourDataRoot.friendChest.PicksToOpen(friendCellCount);
    }

    public TourRewardData? getFriendChestRewardData() =>
        tourDataRoot.reward.Values.FirstOrDefault(static kind => kind.config.type == TourRewardType.friendChestOpen);

    public SimpleRewardListConfig getFriendChestReward(TourRewardData entry, float rate) =>
        entry.rewardList * ((resourceCount(Resource.FriendChest) + entry.config.baseRate) * rate);

    private void StartTourVisits()
    {
        Scope.Listen(this, it => it.friendGetSuccAction += tour_friendGetSuccAction);
        var match = HttpUtils.Instance?.friendMatchUserRequest;
        OnAnswer(match, request => TakeRuinTarget(request.answer.Data));
        Scope.Listen(match, it => it.requestFailEvent += _ => TakeRuinTarget(null));
    }

    private void tour_friendGetSuccAction(FriendData friends) =>
        SaveIf(friends.model?.List.Count >= tourConfigRoot.friendChest.unlockFriend && tourDataRoot.friendChest.unlock(), saveTour);

    private List<TourData> OpenVisits() => tourDataRoot.dataList.FindAll(static cell => cell.status == TourStatus.Stay);

    private float VisitRate(TourData cell, float share) => share * cell.rate * tourDataRoot.rate;

    /// <summary>Shows the highest possible reward of the visit. Nothing is paid yet.</summary>
    private void OfferLoot(TourData cell)
    {
        var drawn = cell.diceRewardData!;
        tourDiceRewardEvent?.Invoke(cell, drawn.rewardList * VisitRate(cell, drawn.config.rob?.getMaxRobRateConfig()?.rate ?? 1));
    }

    private void FindRuinTarget(TourData cell)
    {
        var friend = getRandomFriend();
        if (friend == null && HttpUtils.Instance?.friendMatchUserRequest is { } match)
            match.request();
        else
            continueTourEvent(friend, cell);
    }

    /// <summary>Several visits may be open, since the player can roll on while the server searches a target.</summary>
    private void TakeRuinTarget(FriendModel? stranger)
    {
        foreach (var cell in OpenVisits().Where(static cell => !cell.friend.IsChosen))
            continueTourEvent(stranger, cell);
    }

    private static void TellVictim(TourData cell, int msgType, Dictionary<string, object?> content)
    {
        if (cell.realFriendUser)
            HttpUtils.Instance?.friendApplyMsgRequest.request(cell.friend.userId, msgType, content);
    }
}
