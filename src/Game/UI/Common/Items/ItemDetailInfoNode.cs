/*
 * Builds the name and description of a reward, a resource or a skill and puts them into the
 * labels. Every reload runs the same three steps: Begin stores the data and clears the last
 * description, a describing step fills objName, desc and descList, and reloadView copies them to
 * the screen. For rewards the describing step is updateDesc, which chooses by reward type and
 * hands chests, lucky boxes and equipment to their own methods. Those methods share the fields
 * here, so they must run between Begin and reloadView.
 */
using EducationUI;

namespace CommonUI;

/// <summary>
/// Describes a reward, a resource or a skill: as one text, or as a list of lines. Its height follows the content.
/// </summary>
public partial class ItemDetailInfoNode
{
    private const string Highlight = "#FF6600";

    /// <summary>
    /// One list for the node's whole life, emptied by Begin. A single entry is enough to make
    /// reloadView leave the "normal" page for the list.
    /// </summary>
    private readonly List<string> descList = [];
    /// <summary>
    /// Null until the first reload; Begin sets it, so no describing method may run earlier.
    /// </summary>
    private EducationData educationData = null!;
    /// <summary>
    /// The described reward, kept after reload because onClickInfoBtn reads its lucky box at the
    /// time of the click. It is null for skills and bare resources.
    /// </summary>
    private SimpleRewardConfig? cfg;
    private string desc = "";

    /// <summary>The name of the described item.</summary>
    public string objName { get; private set; } = "";

    /// <summary>
    /// The order matters: updateDesc reads educationData, which Begin sets, and reloadView shows
    /// what updateDesc wrote.
    /// </summary>
    public void reload(EducationNode educationNode, SimpleRewardConfig cfg)
    {
        Begin(educationNode, cfg);
        updateDesc(cfg);
        reloadView();
    }

    /// <summary>
    /// Passes no reward to Begin, so that a click on the info button cannot show the lucky box of
    /// the item described before.
    /// </summary>
    public void reload(EducationNode educationNode, EquipmentSkillConfig skillConfig)
    {
        Begin(educationNode, null);
        (objName, desc) = (Local(skillConfig.name), skillConfig.localizedDesc);
        reloadView();
    }

    public void reload(EducationNode educationNode, int resourceId)
    {
        Begin(educationNode, null);
        updateResourceDesc(resourceId);
        reloadView();
    }

    protected override void OnCreated()
    {
        // The handlers are attached here and not in reload, since a node that is reloaded many
        // times would otherwise collect one more handler each time.
        descLabel.LinkClicked.Add(onClickLinkAction);
        infoBtn.Clicked.Add(onClickInfoBtn);
    }

    /// <summary>
    /// A missing sentence is looked up as an empty key, so callers can pass fields of a config that
    /// may be null.
    /// </summary>
    private static string Local(string? sentence) => LocalizedUtils.StringForKey(sentence ?? "");

    private static void onClickLinkAction(EventContext link)
    {
        // Links without a non-empty string are ignored, and so is a click while there is no
        // EducationNode.
        if (link.Data is string { Length: > 0 } href)
            EducationNode.Instance?.clickDescLink(href);
    }

    /// <summary>
    /// A leading space marks a line that belongs to the one above it, such as a pool under its
    /// heading; it gets no dot.
    /// </summary>
    private static void itemRenderer(ItemInfoDescLabel row, string line) => (row.Text, row.dot.Visible) = (line, !line.StartsWith(' '));

    /// <summary>Removes everything of the previous description.</summary>
    private void Begin(EducationNode educationNode, SimpleRewardConfig? subject)
    {
        (educationData, cfg, objName, desc) = (educationNode.mainData, subject, "", "");
        descList.Clear();
        // Must be "normal" again before describing starts, because reloadView only picks the list
        // from this page and a page chosen by the last item would otherwise remain.
        descType.SelectedPage = "normal";
        extraType.SelectedIndex = 0;
        sayingLabel.Visible = levelRow.Visible = false;
    }

    private void reloadView()
    {
        // Pages chosen on purpose, such as "chip" or "equipment", are kept; they can have lines in
        // descList as well.
        if (descType.SelectedPage == "normal" && descList.Count > 0)
            descType.SelectedPage = "list";
        descLabel.Text = desc;
        descLabelList.Fill<ItemInfoDescLabel, string>(descList, itemRenderer);
        descLabelList.ResizeToFit();
    }

    private void updateDesc(SimpleRewardConfig cfg)
    {
        // The texts of the object table come first and serve as the fallback: if no case below
        // matches, for instance a book id without data, they remain as name and description.
        var (hub, id) = (educationData, cfg.rewardId);
        (objName, desc) = (Local(cfg.objectConfig?.Title), Local(cfg.objectConfig?.Desc));
        switch (cfg.rewardType)
        {
            // Has to stand before the general Resource case, which would catch chips too. Quality
            // starts at 0, so a quality of 2 is described as 3 stars.
            case SimpleRewardType.Resource when EquipmentChip.Objs.TryGetValue(id, out var chip):
                desc = LocalizedUtils.Format(
                    "花费{0}/{1}个碎片\n可随机获得1件{2}星{3}",
                    hub.resourceCount(id), chip.chip, chip.quality + 1, EquipmentChipType.GetDesc(chip.type));
                break;
            case SimpleRewardType.Resource or SimpleRewardType.StageResource or SimpleRewardType.SegmentResource:
                updateResourceDesc(id);
                break;
            // One description serves all three types; equipmentInstance may be null, and
            // DescribeEquipment then works from the configuration.
            case SimpleRewardType.Equipment or SimpleRewardType.EquipmentInstance or SimpleRewardType.EquipmentTryUse
                when cfg.equipmentData is { } data:
                DescribeEquipment(data, cfg.equipmentInstance);
                break;
            case SimpleRewardType.EquipmentChip when cfg.equipmentData is { } data:
                DescribeChips(data, cfg.counts);
                break;
            case SimpleRewardType.Book when hub.bookDataRoot.getData(id) is { } book:
                DescribeBook(book);
                break;
            case SimpleRewardType.Chest when hub.chestConfigRoot.getConfig(id) is { } chest:
                DescribeChest(chest);
                break;
            case SimpleRewardType.Vanity when hub.vanityDataRoot?.getData(id) is { } vanity:
                DescribeVanity(vanity);
                break;
            case SimpleRewardType.Avatar when hub.playerData.avatars.TryGetValue(id, out var avatar):
                (objName, desc) = (avatar.RewardName, Local(avatar.config.desc));
                break;
            case SimpleRewardType.Title or SimpleRewardType.RankTitle when hub.playerData.titles.TryGetValue(id, out var title):
                (objName, desc) = (title.RewardName, Local(title.config.desc));
                break;
            case SimpleRewardType.Sticker when hub.stickerDataRoot?.getData(id) is { } sticker:
                objName = desc = sticker.name;
                break;
            case SimpleRewardType.RandomVanity when hub.randomVanityConfigRoot.getConfig(id) is { } random:
                (objName, desc) = (Local(random.name), Local(random.desc));
                break;
            // DescribeBoost knows only a few ids and returns null for the others, which keeps the
            // text of the object table.
            case SimpleRewardType.Prop:
                desc = DescribeBoost(id) ?? desc;
                break;
            case SimpleRewardType.Bucket or SimpleRewardType.GetBucket when hub.bucketDataRoot.getData(id) is { } bucket:
                (objName, desc) = (bucket.name, bucket.desc);
                break;
            case SimpleRewardType.Bless when hub.blessDataRoot?.ShownFor(id) is { } bless:
                (objName, desc) = (bless.name, hub.blessDataRoot.Describe(id));
                break;
            case SimpleRewardType.LuckyBox when cfg.luckyBox is { } box:
                DescribeLuckyBox(box);
                break;
            // The pattern with two parts does not match null, so a reward without a patron card
            // keeps the texts of the object table.
            case SimpleRewardType.Patron when hub.PatronOf(cfg) is var (card, days):
                (objName, desc) = (card.name, LocalizedUtils.Format("可激活{0}{1}天", card.name, days));
                break;
        }

        // Runs after the switch because it needs the finished desc. The description and the hint
        // become two lines of descList, so reloadView shows them as a list.
        if (cfg.rewardType is SimpleRewardType.GetProp or SimpleRewardType.GetResource or SimpleRewardType.GetBucket)
            descList.AddRange(desc, Local(cfg.rewardType == SimpleRewardType.GetProp ? "获得后可在邮箱中使用" : "获得后可在邮箱领取"));
    }

    private void updateResourceDesc(int resourceId)
    {
        // Overwrites both name and description, also when updateDesc has already taken them from
        // the object table.
        objName = Resource.getResourceName(resourceId);
        desc = Resource.getResourceDesc(resourceId);
        // Honor replaces the description altogether, whereas the reset energy only appends its
        // refill text, and only if energy data exists.
        if (resourceId == Resource.Honor)
            updateHonorDesc(educationData);
        else if (resourceId == Resource.ResetEnergy && educationData.energyBasicData(Energy.Reset) is { } energy)
            desc += "\n" + energy.RefillText;
    }

    private void updateHonorDesc(EducationData hub)
    {
        // Needs a chapterData, whose stage is read without a check. The two amounts after it are
        // today's collected honor and its limit, in the order of the placeholders.
        desc = LocalizedUtils.Format(
            "可在达叔商店兑换物品。\n每过1关可得{0}点\n每日过关获得上限：[color=#ff6600]{1}[/color]/{2}。\n参与英雄大会及英雄榜结算，可额外获得大量荣誉值",
            hub.getHonorRewardByStage(hub.chapterData!.stage),
            ObjectConvert.toMPLString(hub.curCollectedHonor),
            ObjectConvert.toMPLString(hub.getMaxStageHonor()));
        // A negative stage means there is no next goal to name, so the sentence about a higher
        // limit is left out.
        if (hub.getMaxHonorAimStage() < 0)
            return;

        desc += LocalizedUtils.Format(
            "\n(最佳进度达到{0}关时，上限增加为{1})",
            ObjectConvert.toMPLString(hub.getMaxHonorAimStage()),
            ObjectConvert.toMPLString(hub.getNextMaxHonorPerDay()));
    }

    private void DescribeBook(BookData book)
    {
        objName = book.name;
        // The line about bonuses appears only if the book has properties; the line about its
        // effect always follows.
        if (book.config.propertys.Count > 0)
            descList.Add(LocalizedUtils.Format("[color=#737373]加成：[/color]{0}", book.getPropertyDesc()));
        descList.Add(LocalizedUtils.Format("[color=#737373]作用：[/color]{0}", book.unlockActualDesc));
    }

    private void DescribeVanity(VanityData vanity)
    {
        objName = LocalizedUtils.Format("时装:{0}", vanity.name);
        descList.Add(LocalizedUtils.Format("获得作用:{0}", vanity.propertyDesc));
        // One line for each cap, after the effect of owning the item; without caps that effect is
        // the only line.
        foreach (var cap in vanity.config.Caps)
            descList.Add(LocalizedUtils.Format("穿戴作用:{0}", cap.actualDesc));
    }

    /// <summary>
    /// The props from 10000 on are never owned: they only contain the description of a <see cref="UserDefineObject.HalfCostLabel"/>.
    /// </summary>
    private string? DescribeBoost(int propId) => propId switch
    {
        10000 => LocalizedUtils.Format("接下来升级的{0}件2星武器/防具，升级时花费陨铁-50%", educationData.getPropCount(PropType.X2SJ)),
        10001 when educationData.getPropCount(PropType.RYSDSPBJ) is > 0 and var more =>
            LocalizedUtils.Format("达叔商店4小时刷新栏位中，当前商品及下{0}次刷新出的商品，可半价购买", more),
        10001 => Local("达叔商店4小时刷新栏位中商品可半价购买"),
        10002 => Local("在限定时间内，陨铁试炼获取的陨铁翻倍"),
        10003 => Local("在限定时间内，英雄大会获取的荣誉翻倍"),
        10005 => Local("在限定时间内，碎片试炼获取的碎片翻倍"),
        10006 => Local("在限定时间内，金币试炼获取的金币翻倍"),
        10007 => Local("在限定时间内，最大关卡增加1关，获得5个宝石"),
        10008 => Local("在限定时间内，碎片试炼获取的碎片X3倍"),
        _ => null,
    };
}
