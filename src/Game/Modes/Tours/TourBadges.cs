namespace Game.Modes;

/// <summary>Badges for new dice, affordable parts of the house, and friends.</summary>
public sealed class TourBadges : BadgeWatcher
{
    protected override void Watch()
    {
        if (!educationData.HasTour)
            return;

        Badge(RedPointKey.TourEduTab).LockedUntil(Unlocks.tourUnlockData);
        WatchDice();
        WatchHouses();
        WatchFriends();
    }

    private void WatchDice()
    {
        var (board, dice) = (educationData.tourDataRoot, educationData.tourEnergyData.basic);
        Scope.Listen(dice, it => it.onChangeCountDetailEvent += educationData.reloadTourDiceRedPoint);
        Badge(RedPointKey.TourDice, under: RedPointKey.TourEduTab)
            .Dot(() => board.showDiceRedPoint)
            .On(dice, (it, rule) => it.onChangeCountDetailEvent += rule.Check)
            .On(board, (it, rule) => it.diceRedPointStatusChangeEvent += rule.Check);
    }

    private void WatchHouses()
    {
        Badge(RedPointKey.House, under: RedPointKey.TourEduTab);
        foreach (var house in educationData.houseDataRoot.dataList)
            Badge(RedPointKey.House + house.id, under: RedPointKey.House)
                .Offer(() => CanBuild(house))
                .OnResource(Resource.LGPoint)
                .On(educationData, (it, rule) =>
                {
                    it.unlockHouseAction += rule.Check;
                    it.upgradePartAction += rule.Check;
                    it.ruinPartAction += rule.Check;
                    it.recoverPartAction += rule.Check;
                });
    }

    private bool CanBuild(HouseData house) =>
        house == educationData.houseDataRoot.currentHouseData
        && house.partList.Exists(part =>
            !part.isMaxLevel && house.PriceOf(part) <= educationData.resourceShowCount(Resource.LGPoint));

    private void WatchFriends()
    {
        var friends = educationData.friendData;
        Badge(RedPointKey.Friend, under: RedPointKey.TourEduTab);
        Badge(RedPointKey.FriendMsgTab, under: RedPointKey.Friend)
            .Dot(() => friends.model is { } model
                && (model.ReplyAdd.Any(static request => request.Status == 0)
                    || model.ReplyMsg.Any(static message => message.Status == 0)))
            .On(educationData, (it, rule) => it.friendGetSuccAction += rule.Check);

        Badge(RedPointKey.FriendTaskTab, under: RedPointKey.Friend);
        foreach (var task in friends.taskList)
            Badge(task.redPointKey, under: RedPointKey.FriendTaskTab)
                .Dot(() => task.status == TaskStatus.Complete)
                .On(task, (it, rule) =>
                {
                    it.completeAction += rule.Check;
                    it.claimAction += rule.Check;
                });
    }
}
