namespace Game.State;

/// <summary>Gives rewards to the player.</summary>
partial class EducationData
{
    public event Action<SimpleRewardListConfig>? instantiateRewardEvent;

    /// <summary>Raised before the first entry of a list is given.</summary>
    public event Action<SimpleRewardListConfig>? claimRewardStartAction;

    /// <summary>Raised after the last entry of a list was given.</summary>
    public event Action<SimpleRewardListConfig>? claimRewardStopAction;

    public RewardChannelData rewardChannelData => RewardChannelDataHandler.Instance.dataRoot;

    public RandomVanityConfigRoot randomVanityConfigRoot => RandomVanityDataHandler.Instance.configRoot;

    public bool isChannelForbidden(string channel) => rewardChannelData.isChannelForbidden(channel);

    /// <summary>
    /// Turns a configured list into what the player gets now: opens chests, draws random rewards, leaves out books that he has, and
    /// pays gems for portraits, titles and costumes that he has.
    /// </summary>
    /// <param name="ignoreSticker">Leaves letters closed. They are opened when they are given.</param>
    public SimpleRewardListConfig instantiateReward(
        SimpleRewardListConfig rawReward, InstantiateRewardFlag flag = InstantiateRewardFlag.None, bool ignoreSticker = true, bool needMerge = true)
    {
        var list = new SimpleRewardListConfig { extraReward = rawReward.extraReward, windowType = rawReward.windowType };
        foreach (var raw in TradePointsOfClosedEvents(rawReward))
            Instantiate(raw, list, flag, ignoreSticker);
        TradeOwnedKeepsakes(list);
        instantiateRewardEvent?.Invoke(list);
        if (needMerge)
            list.merge();
        return list;
    }

    public void claimRewardByInstantiate(SimpleRewardListConfig list, string channel, bool temp = false) =>
        claimReward(instantiateReward(list), channel, temp);

    public void claimReward(SimpleRewardListConfig cfg, string channel, bool temp = false) =>
        claimReward(cfg, new RewardChannel(channel), temp);

    /// <param name="temp">Whether counters on screen add the amount only when the reward has flown there.</param>
    public void claimReward(SimpleRewardListConfig reward, RewardChannel channel, bool temp = false)
    {
        claimRewardStartAction?.Invoke(reward);
        foreach (var one in reward)
            claimReward(one, channel, temp);
        claimRewardStopAction?.Invoke(reward);
        if (reward.extraReward != null)
            claimExtraReward(reward.extraReward, channel, temp);
    }

    public void claimExtraReward(SimpleRewardListConfig list, RewardChannel channel, bool temp = false)
    {
        for (var next = list; next != null; next = next.extraReward)
        {
            foreach (var one in next)
                claimReward(one, channel, temp);
        }
    }

    public void claimReward(SimpleRewardConfig reward, RewardChannel channel, bool temp)
    {
        if (reward.display)
            return;

        var (id, whole) = (reward.rewardId, (int)reward.count);
        if (reward is { rewardType: SimpleRewardType.Resource, rewardId: Resource.PvpScore })
        {
            addResource(id, reward.count, channel); // the result of the bout has it in large, and no counter
            return;
        }

        OpenReceipt(reward, channel, temp);
        switch (reward.rewardType)
        {
            case SimpleRewardType.Resource when id != Resource.Exp: addResource(id, reward.count, channel, temp); break;
            case SimpleRewardType.Equipment: claimEquipment(reward, channel); break;
            case SimpleRewardType.EquipmentTryUse: tryUseEquipment(reward, channel.stageRewardData); break;
            case SimpleRewardType.EquipmentChip: addEquipmentChip(id, reward.count); break;
            case SimpleRewardType.WeaponExp: addWeaponExp(id, reward.count); break;
            case SimpleRewardType.Book: unlockBook(id); break;
            case SimpleRewardType.Vanity: gainVanity(id); break;
            case SimpleRewardType.Prop: addProp(id, whole); break;
            case SimpleRewardType.GetProp or SimpleRewardType.GetResource or SimpleRewardType.GetBucket: addMailByReward(reward); break;
            case SimpleRewardType.Avatar when playerData.avatars.TryGetValue(id, out var avatar): unlockAvatar(avatar); break;
            case SimpleRewardType.Title when playerData.titles.TryGetValue(id, out var title): unlockTitleByReward(title, whole); break;
            case SimpleRewardType.Patron when PatronOf(reward) is var (card, days): activatePatron(card, days); break;
            case SimpleRewardType.Chest when reward.IsStickerChest: OpenLetter(reward); break;
            case SimpleRewardType.Sticker: addSticker(id, whole); break;
            case SimpleRewardType.Bless: addBless(id, (int)Math.Round(reward.count), BlessSourceType.WeekHD); break;
            default: Log.Warning($"nobody gives the reward {reward.rewardType}:{id}: was it left out here, or in instantiateReward?"); break;
        }
    }

    /// <summary>A random costume that the player doesn't own; if he owns all, any of them. Null for an empty list.</summary>
    public SimpleRewardConfig? getRewardByRandomVanity(RandomVanityConfig config) =>
        config.reward.rewardList
            .FindAll(one => one.rewardType == SimpleRewardType.Vanity && vanityDataRoot?.getData(one.rewardId) is { alreadyOwned: false })
            .getRandomOne() ?? config.reward.getRandomOne();

    private void Instantiate(SimpleRewardConfig raw, SimpleRewardListConfig list, InstantiateRewardFlag flag, bool ignoreSticker)
    {
        var bestStage = chapterData?.maxStage ?? 0;
        switch (raw.rewardType)
        {
            case SimpleRewardType.EquipmentTryUse when flag.HasFlag(InstantiateRewardFlag.NoEquipTryUse):
            case SimpleRewardType.Book when !IsNewBook(raw.rewardId):
            case SimpleRewardType.Bucket: // the player has made his choice before this call
                break;
            case SimpleRewardType.Equipment when raw.count > 1:
                for (var left = Math.Ceiling(raw.count); left > 0; left--)
                {
                    var piece = raw.copy();
                    piece.clearExtraCount();
                    piece.count = 1;
                    piece.sourceChestId = raw.sourceChestId;
                    list.add(piece);
                }

                break;
            case SimpleRewardType.Chest when !(ignoreSticker && raw.IsStickerChest):
                OpenChests(raw, list);
                break;
            case SimpleRewardType.Chest when stickerDataRoot is { IsFull: true }: // a letter with nothing new in it
                list.add(raw.copy());
                list.addResource(Resource.Gem, raw.count * GemsWithSpareLetter);
                break;
            case SimpleRewardType.RankTitle:
                list.add(new SimpleRewardConfig(SimpleRewardType.Title, raw.rewardId, getRankTitleRemainTime() / 60.0));
                break;
            case SimpleRewardType.RandomVanity:
                if (randomVanityConfigRoot.getConfig(raw.rewardId) is { } choice && getRewardByRandomVanity(choice) is { } drawn)
                    list.add(drawn.copy());
                break;
            case SimpleRewardType.LuckyBox:
                var box = raw.luckyBox!;
                var stage = statisticGetPlayerMaxStage(box.module);
                for (var left = raw.BoxesToOpen; left > 0; left--)
                    list.add(box.getReward(stage));
                break;
            case SimpleRewardType.StageResource:
                list.add(new SimpleRewardConfig(SimpleRewardType.Resource, raw.rewardId, raw.count * (bestStage + 1)));
                break;
            case SimpleRewardType.SegmentResource:
                list.add(SegmentReward.InstantiateReward(raw, bestStage));
                break;
            default:
                var copy = raw.copy();
                copy.sourceChestId = raw.sourceChestId;
                list.add(copy);
                break;
        }
    }
}
