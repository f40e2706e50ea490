/*
 * Describes a weapon, a piece of gear or their chips, using an owned piece if there is one and the
 * configuration otherwise. DescribeEquipment and DescribeChips choose the page and then share
 * ShowSkills for weapons and DescribeGear for the rest. Both end in ShowLevel, and gear that
 * belongs to a set goes on to ShowSuit. They count on Begin having hidden the level row and reset
 * extraType, because they only switch these on.
 */
namespace CommonUI;

/// <summary>Describes equipment and its chips: properties, a weapon's skills, the cap of a piece of gear, and its set.</summary>
public partial class ItemDetailInfoNode
{
    /// <summary>
    /// The piece count at which bonus level 1 starts. A set of 5 pieces has the levels 1 to 3, for
    /// 3, 4 and 5 pieces.
    /// </summary>
    private const int FewestOfASet = 3;
    /// <summary>More skills than these are shown smaller, five in a row.</summary>
    private const int SkillsAtFullSize = 4;
    private const float Smaller = 0.9f;
    private const float NotReached = 0.4f;

    /// <summary>
    /// Set in ShowSuit before reloadSuitList runs, because the rows compare their level with it.
    /// </summary>
    private int curSuitLevel;

    private static string Bracketed(string capDesc) => capDesc.Replace('【', '[').Replace('】', ']');

    private void DescribeEquipment(EquipmentData data, EquipmentInstance? piece)
    {
        var config = data.config;
        objName = data.name;
        LeadToSkills(data, piece);
        // Materials stop here with a plain description: no page of their own, no properties, no
        // set.
        if (config.isMaterial)
        {
            desc = Local(config.objectConfig?.Desc);
            return;
        }

        (sayingLabel.Text, sayingLabel.Visible) = (Local(config.desc), !string.IsNullOrEmpty(config.desc));
        descType.SelectedPage = config.isWeapon ? "weapon" : "equipment";
        // An owned piece shows its present properties; without one the initial properties of the
        // configuration stand in.
        desc = piece?.getPropertyDesc() ?? config.getInitPropertyDesc();
        if (config.isWeapon)
        {
            ShowSkills(config, piece);
            return;
        }

        // Gear shows its properties as the first line of the list, with the cap after it. Weapons
        // have returned above and keep them in desc.
        descList.Add(desc);
        DescribeGear(data, piece);
    }

    /// <summary>The possible amounts, or the piece that the chips make and their required number.</summary>
    private void DescribeChips(EquipmentData data, List<NSCountConfig>? counts)
    {
        objName = data.chipName;
        // With possible amounts only the chances are listed. The page stays "normal", which
        // reloadView turns into "list".
        if (counts is { Count: > 0 })
        {
            // The cast makes the sum a float, so dividing by it keeps the fraction: weights 1 and
            // 3 give 0.25 and 0.75.
            var all = counts.Sum(static one => (float)one.weight);
            descList.AddRange(counts.Select(one =>
                LocalizedUtils.Format("{0}几率获得{1}个", FloatConvert.rateString(one.weight / all, "{0:0.0}%"), one.count)));
            return;
        }

        descType.SelectedPage = "chip";
        LeadToSkills(data, null);
        descList.Add(data.config.getInitPropertyDesc());
        chipLabel.Text = LocalizedUtils.Format("已拥有：{0}个", IntConvert.colorString(data.chipCnt, Highlight));
        mergeLabel.Text = LocalizedUtils.Format("合成需要：{0}个", IntConvert.colorString(data.config.chip, Highlight));
        if (!data.config.isWeapon)
        {
            DescribeGear(data, null);
            return;
        }

        // A weapon replaces the chip name set at the top with its own name, while gear has
        // returned above and keeps the chip name.
        objName = data.name;
        ShowSkills(data.config, null);
    }

    /// <summary>
    /// The window is opened for the owned piece if there is one, so the closure has to be renewed
    /// for each described item; the scope is keyed by the button.
    /// </summary>
    private void LeadToSkills(EquipmentData data, EquipmentInstance? piece) => Scope.Fresh(skillInfoBtn).On(skillInfoBtn.Clicked, () =>
        PopupManager.Instance.ShowWindow(piece == null ? new EquipmentSkillInfoWindow(data) : new EquipmentSkillInfoWindow(piece)));

    private void ShowSkills(EquipmentConfig config, EquipmentInstance? piece)
    {
        // owned is null only if there is no piece or the piece gives no list; the configured
        // skills then fill the rows.
        var (owned, configured) = (piece?.getISkillList(), config.getISkillList());
        if (owned != null)
            skillNodeList.Fill(owned, static (ItemSkillCellNode row, IEquipmentSkillInstance skill) => row.reload(skill));
        else
            skillNodeList.Fill(configured, static (ItemSkillCellNode row, IEquipmentSkillConfig skill) => row.reload(skill));
        // Without skills the extra page and the level row stay as Begin left them.
        if (skillNodeList.ItemCount == 0)
            return;

        extraType.SelectedPage = "skill";
        // Scale is set in both cases because the node is reused: 5 skills give 0.9, and a later
        // item with 4 must return to 1.
        skillNodeList.Scale = new Vector2(skillNodeList.ItemCount > SkillsAtFullSize ? Smaller : 1);
        skillNodeList.ResizeToFit();
        // Without a piece each configured skill counts as level 1, so 3 skills with a maxLevel of
        // 5 read 3/15. The maxima are added as long, which keeps a large sum from overflowing an
        // int.
        ShowLevel(piece?.totalSkillLevel ?? configured.Count, piece?.maxTotalSkillLevel
            ?? configured.Sum(static skill => (long)skill.maxLevel));
    }

    private void DescribeGear(EquipmentData data, EquipmentInstance? piece)
    {
        // Only the first cap is described. A missing piece, or one without caps, falls back to the
        // configured cap at level 1.
        if (piece?.caps is [var cap, ..])
        {
            descList.Add(Bracketed(cap.desc));
            ShowLevel(cap.level, cap.maxLevel);
        }
        else if (data.config.caps is [var capConfig, ..])
        {
            descList.Add(Bracketed(capConfig.localizedDesc));
            ShowLevel(1, capConfig.maxLevel);
        }

        if (data.suitData is { } suit)
            ShowSuit(suit);
    }

    private void ShowLevel(int level, long most) =>
        (levelLabel.Text, levelRow.Visible) = (LocalizedUtils.Format("等级{0}/{1}", level, most), true);

    /// <summary>Counts the set's pieces in the loadout that has most of them. Active bonuses are highlighted.</summary>
    private void ShowSuit(EquipmentSuitData suit)
    {
        extraType.SelectedPage = "suit";
        var counter = new EquipmentSuitObj();
        // MaxBy gives null for an empty suitList, and the set is then counted with no pieces at
        // all.
        var best = educationData.heroData.suitList.MaxBy(loadout => suit.getEquipmentCount(loadout.equipments.Values));
        counter.reloadByInstances(suit, best?.equipments.Values.ToList() ?? []);
        (suitNameLabel.Text, curSuitLevel) = (counter.text, counter.level);
        reloadSuitList(suit.config);
        Scope.Fresh(suitInfoBtn).On(suitInfoBtn.Clicked, () => PopupManager.Instance.ShowWindow(new SuitBonusWindow(suit, null)));
    }

    private void reloadSuitList(EquipmentSuitConfig config)
    {
        // Math.Max keeps the count from going negative for a set of fewer than 2 pieces, which
        // Enumerable.Range would reject with an exception.
        var levels = Enumerable.Range(1, Math.Max(0, config.equipmentCons.Count - FewestOfASet + 1));
        suitDescList.Fill(levels, (SuitDescLabel row, int level) =>
        {
            // Each row gets its own instance, loaded from the configuration and then raised to the
            // row's level, so that localizedDesc speaks of that level alone.
            var bonus = new EquipmentSuitInstance();
            bonus.reloadByConfig(config);
            bonus.upgradeLevel(level, replace: true);
            // Inverse of the level count above: level 1 is 1 + 3 - 1 = 3 pieces.
            row.titleLabel.Text = LocalizedUtils.Format("{0}件效果", level + FewestOfASet - 1);
            row.descLabel.Text = bonus.localizedDesc;
            // Full opacity goes to the one row equal to curSuitLevel. At level 2 the rows of
            // levels 1 and 3 are both dimmed, and at a level without a row all are.
            row.Alpha = level == curSuitLevel ? 1 : NotReached;
        });
        suitDescList.ResizeToFit();
    }
}
