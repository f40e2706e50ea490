/*
 * Fills the cell for one reward. Display picks the method by reward type, and that method loads a
 * fitting content node, often through ShowThing, and sets picture, amount and name. Rewards whose
 * amount grows with the best stage take the way through FollowBestStage, which shows them at once
 * and again after each maxStageChangeEvent. That later run reads rewardCfg anew, so rewardCfg must
 * be set before such a reward is displayed.
 */
namespace CommonUI;

/// <summary>Shows each kind of reward in the cell.</summary>
public partial class ItemNode
{
    private const int Cut = 999;

    /// <summary>The props that replace a tea break.</summary>
    private const int ResetTicket = 10, BreakthroughTally = 11;

    /// <summary>
    /// Key of the scope that holds the cell's subscription to the best stage.
    /// </summary>
    private const string BestStage = "best stage";

    /// <summary>
    /// Null while there is no chapter; ShowAtBestStage then counts the best stage as 0.
    /// </summary>
    private ChapterData? Chapter => educationData.chapterData;

    public void reloadSkill(EquipmentSkillConfig skillConfig)
    {
        loadContentNode<SkillItemNode>(SkillItemNode.URL).iconNode.Url = skillConfig.iconUrl;
        nameLabel.Text = LocalizedUtils.StringForKey(skillConfig.name);
    }

    /// <summary>Shows a row of the object table, without an amount.</summary>
    public void reloadObject(ObjectConfig? objectConfig) =>
        ShowThing(PictureOf(objectConfig), LocalizedUtils.StringForKey(objectConfig?.Title), "", objectConfig?.Worth);

    private static string Short(double count) => ObjectConvert.toMPString(count, Cut);

    /// <summary>
    /// Prefers ShowUrl, then Url, then an empty string, so a missing row of the object table is
    /// accepted.
    /// </summary>
    private static string PictureOf(ObjectConfig? thing) => thing is { ShowUrl.Length: > 0 } ? thing.ShowUrl : thing?.Url ?? "";

    private void Display(SimpleRewardConfig cfg)
    {
        // The cast to int cuts off the fraction, so 2.9 becomes 2. Cases that need the exact
        // amount use cfg.count.
        var (hub, id, whole) = (educationData, cfg.rewardId, (int)cfg.count);
        switch (cfg.rewardType)
        {
            case SimpleRewardType.Resource:
                reloadResource(cfg);
                break;
            // These amounts depend on the best stage, so the cell has to listen for changes
            // instead of being filled once.
            case SimpleRewardType.StageResource or SimpleRewardType.SegmentResource or SimpleRewardType.LuckyBox:
                FollowBestStage();
                break;
            case SimpleRewardType.GetResource:
                ShowThing(PictureOf(cfg.objectConfig), LocalizedUtils.StringForKey(cfg.objectConfig?.Title), Short(cfg.count), cfg.objectConfig?.Worth);
                break;
            case SimpleRewardType.Equipment:
                reloadEquipment(cfg.equipmentData, whole);
                break;
            // Quality, level and smith level come from the reward itself and not from the piece.
            case SimpleRewardType.EquipmentInstance when cfg is EquipmentInstanceRewardConfig { instance: { } piece } former:
                reloadEquipment(piece, 1, former.quality, former.level, former.smithLevel);
                break;
            case SimpleRewardType.EquipmentTryUse:
                reloadEquipment(cfg.equipmentData);
                tipLabel.tipType.SelectedPage = "trial";
                break;
            // Must stand before the next case, which matches the same type: a list of possible
            // amounts is shown if there is one, otherwise the single amount.
            case SimpleRewardType.EquipmentChip when cfg is { equipmentData: { } data, counts: { Count: > 0 } counts }:
                reloadEquipmentChip(data, counts);
                break;
            case SimpleRewardType.EquipmentChip when cfg.equipmentData is { } data:
                reloadEquipmentChip(data, whole);
                break;
            case SimpleRewardType.Book when hub.bookDataRoot.getData(id) is { } book:
                reloadBook(book);
                break;
            case SimpleRewardType.Mind when hub.mindDataRoot.getData(id) is { } mind:
                reloadMind(mind);
                break;
            case SimpleRewardType.Ability when hub.abilityDataRoot.getData(id) is { } ability:
                reloadAbility(ability);
                break;
            case SimpleRewardType.Chest when hub.chestConfigRoot.getConfig(id) is { } chest:
                reloadChest(chest, cfg);
                break;
            case SimpleRewardType.Bucket or SimpleRewardType.GetBucket when hub.bucketDataRoot.getData(id) is { } bucket:
                reloadBucket(bucket.config, whole);
                break;
            case SimpleRewardType.Vanity when hub.vanityDataRoot?.getData(id) is { } vanity:
                reloadVanity(vanity);
                break;
            case SimpleRewardType.Avatar when hub.playerData.avatars.TryGetValue(id, out var avatar):
                reloadAvatar(avatar);
                break;
            case SimpleRewardType.Title when hub.playerData.titles.TryGetValue(id, out var title):
                reloadTitle(title, cfg.count);
                break;
            case SimpleRewardType.RankTitle when hub.playerData.titles.TryGetValue(id, out var title):
                reloadRankTitle(title);
                break;
            case SimpleRewardType.Sticker when hub.stickerDataRoot?.getData(id) is { } sticker:
                ShowThing(sticker.config.icon, sticker.name, Short(whole), ItemCellBack.WorthOf(sticker.config.quality));
                break;
            case SimpleRewardType.RandomVanity when hub.randomVanityConfigRoot.getConfig(id) is { } random:
                ShowStarred(LocalizedUtils.StringForKey(random.name), "").weaponNode.reload(random);
                break;
            case SimpleRewardType.Prop or SimpleRewardType.GetProp:
                reloadProp(id, whole);
                break;
            case SimpleRewardType.Bless when hub.blessDataRoot?.ShownFor(id) is { } bless:
                reloadBless(bless, whole);
                break;
            case SimpleRewardType.Property:
                reloadProperty(cfg);
                break;
            case SimpleRewardType.Misc when cfg.rewardInstance is RewardMiscData misc:
                ShowGuest(misc);
                break;
            case SimpleRewardType.Patron:
                // If no card is found, the cell is hidden. The right side of the assignment is
                // evaluated first, so isHiddenByFault receives the former Visible and stays false
                // for a cell that was hidden already.
                if (hub.PatronOf(cfg) is var (card, days))
                    ShowThing(card.Icon, card.name, LocalizedUtils.Format("{0}天", days), "gold");
                else
                    (isHiddenByFault, Visible) = (Visible, false);
                break;
            default: // nothing stays of the reward before
                // Also reached by known types whose condition failed, such as a book id without
                // data.
                unloadContentNode();
                nameLabel.Text = "";
                break;
        }
    }

    private void reloadAbility(AbilityData abilityData)
    {
        // Abilities borrow the content of books; the name goes both into the content and under the
        // cell.
        var content = loadContentNode<BookItemNode>(BookItemNode.URL);
        content.bookNameLabel.Text = nameLabel.Text = abilityData.name;
        content.bookNode.reload(abilityData);
    }

    private void reloadBless(BlessData data, int count = 1)
    {
        var content = loadContentNode<BlessItemNode>(BlessItemNode.URL);
        content.weaponType.SelectedPage = $"{data.config.weaponType}";
        content.ratePage.SelectedIndex = data.config.IsStrong ? 1 : 0;
        // effectTime is divided by 60 for a label in minutes, so 600 gives 10.
        content.timeLabel.Text = LocalizedUtils.Format("{0}分钟", data.config.effectTime / 60);
        (content.countLabel.Text, nameLabel.Text) = (Short(count), data.name);
    }

    /// <summary>The label shows a prop's duration, or the amount if it has none.</summary>
    private void reloadProp(int id, int cnt)
    {
        var thing = ObjectDataHandler.Instance.GetObjectConfig(ObjectType.Prop, id);
        var content = loadContentNode<PropItemNode>(PropItemNode.URL);
        // A prop counts as counted if the object table has no Tips text for it.
        var isCounted = string.IsNullOrEmpty(thing?.Tips);
        // The two ticket ids take precedence over the other pages. The page called "count" is the
        // one for props with a Tips text, and "normal" is for those without.
        content.propType.SelectedPage = id is ResetTicket or BreakthroughTally ? "noAds" : isCounted ? "normal" : "count";
        content.propLabel.Text = LocalizedUtils.StringForKey(thing?.Tips);
        content.countLabel.Text = isCounted && cnt > 0 ? Short(cnt) : Times(cnt);
        content.bg.worth.SelectedPage = thing?.Worth ?? "";
        (content.iconNode.Url, nameLabel.Text) = (PictureOf(thing), LocalizedUtils.StringForKey(thing?.Title));
    }

    private void reloadResource(SimpleRewardConfig cfg)
    {
        // Comes first because it loads the content node in which the amount before doubling is
        // looked up below.
        reloadResource(cfg.rewardId, cfg.count);
        // Equal amounts mean that nothing was added to the base, so there is no source to show.
        if (cfg.baseCount == cfg.count)
            return;

        hadSource.SelectedIndex = cfg.updateByStage ? 0 : 1;
        sourceNode.mind.SelectedIndex = Owes(SimpleRewardSourceType.Mind);
        sourceNode.vip.SelectedIndex = Owes(SimpleRewardSourceType.Vip);
        // Shows the amount without the doubling: a count of 200 with an extra 100 gives 100.
        // Content without such a label is skipped, and where the label exists the content's reset
        // hides it again for the next reward.
        if (cfg.extraCounts.TryGetValue("doubleReward", out var doubled) && contentNode?.GetChild("deletCountLabel") is { } before)
            (before.Visible, before.Text) = (true, ObjectConvert.toMPLString(cfg.count - doubled));

        // Gives the page index, 1 if the type is among the sources. Comparing with true makes a
        // missing list count as 0.
        int Owes(SimpleRewardSourceType type) => cfg.sources?.Exists(source => source.type == type) == true ? 1 : 0;
    }

    private void reloadResource(int resourceType, double resourceCount)
    {
        var thing = ObjectDataHandler.Instance.GetObjectConfig(ObjectType.Resource, resourceType);
        // Some resource ids are chips and get the picture of chips. For them an amount of 0 or
        // less leaves the label empty, while other resources show it.
        if (EquipmentChip.Objs.TryGetValue(resourceType, out var chip))
            ShowChips(chip, resourceCount > 0 ? Short(resourceCount) : "");
        else
            ShowThing(PictureOf(thing), Resource.getResourceName(resourceType), Short(resourceCount), thing?.Worth);
    }

    private void reloadProperty(SimpleRewardConfig cfg)
    {
        // The id must exist in the property table, as the result is used without a check.
        var property = BattlePropertyDataHandler.Instance.configRoot.getConfig(cfg.rewardId)!;
        ShowThing(BattleProperty.getProperyIcon(property.key), property.localizedName, "+" + Short(cfg.count), "green");
    }

    private void reloadLuckyBox(SimpleRewardLuckyBoxConfig box)
    {
        // Takes the best stage of the box's own module, which need not be that of the current
        // chapter.
        var stage = educationData.statisticGetPlayerMaxStage(box.module);
        // The box's own picture goes before that of its reward. With showPackageCount the label
        // gives the number of boxes, as in "x3", and otherwise the amount inside at this stage.
        ShowThing(
            box.showUrl is { Length: > 0 } own ? own : PictureOf(box.rewardObjectConfig), box.getName(stage),
            box.showPackageCount ? "x" + ObjectConvert.toMPLString(box.count) : ObjectConvert.toMPLString(box.getCount(stage)),
            box.rewardObjectConfig?.Worth);
    }

    /// <summary>Runs what copies the cell's name, and again whenever the best stage may have changed the amount in that name.</summary>
    public void FollowName(Scope scope, Action copy)
    {
        // Handlers of an event run in the order they were added. With the cell loaded before this
        // call, ShowAtBestStage renews the name before copy reads it.
        scope.Listen(Chapter, it => it.maxStageChangeEvent += copy);
        copy();
    }

    private void FollowBestStage()
    {
        // The event only reports later changes, so the first display has to be made by hand below.
        // Asking for a fresh scope under the same key ties the subscription to the present reward.
        Scope.Fresh(BestStage).Listen(Chapter, it => it.maxStageChangeEvent += ShowAtBestStage);
        ShowAtBestStage();
    }

    private void ShowAtBestStage()
    {
        // Reads the reward at the time of the event and requires that one is set.
        var (cfg, best) = (rewardCfg!, Chapter?.maxStage ?? 0);
        // A lucky box works out its own amount. A stage resource is multiplied by best + 1, so a
        // count of 5 at best stage 9 gives 50; what remains is the segment resource, which
        // SegmentReward calculates.
        if (cfg.luckyBox is { } box)
            reloadLuckyBox(box);
        else if (cfg.rewardType == SimpleRewardType.StageResource)
            reloadResource(cfg.rewardId, cfg.count * (best + 1));
        else
            reloadResource(cfg.rewardId, SegmentReward.GetFinalRewardCount(cfg.count, best));
    }

    private void ShowGuest(RewardMiscData misc)
    {
        // A guest stands in place of a content node, so the node of the last reward has to go
        // first.
        unloadContentNode();
        nameLabel.Text = misc.name ?? "";
        guest = misc.instance;
        // Without an instance the cell shows the name alone.
        if (guest == null)
            return;

        AddChild(guest);
        // With the pivot as anchor, Position refers to the guest's middle, so half the cell's size
        // centres it whatever its own size.
        guest.SetPivot(0.5f, 0.5f, asAnchor: true);
        guest.Position = Size / 2;
    }

    /// <param name="worth">The colour of the cell, as in <see cref="ObjectConfig.Worth"/>.</param>
    private void ShowThing(string picture, string name, string count, string? worth)
    {
        // The content is loaded before anything is set, because it may have served another reward;
        // picture, amount and colour are all written again here.
        var content = loadContentNode<CommonItemNode>(CommonItemNode.URL);
        content.bg.worth.SelectedPage = worth ?? "";
        (content.iconNode.Url, content.countLabel.Text, nameLabel.Text) = (picture, count, name);
    }
}
