namespace EquipmentUI;

/// <summary>The line about the equipment set that the hero wears, and the glow on its pieces while its bonus is active.</summary>
public partial class HeroEquipMainNode
{
    private const string Glow = "eft_ui_16";

    private static readonly Vector2 TitleGlowPlace = new(52, 52);

    private EquipmentSuitObj? suitObj;
    private EquipmentSuitObj? showSuitObj;

    /// <summary>Whether the player owns any equipment other than weapons.</summary>
    private bool suitOpened => showSuitInfo.SelectedIndex == 1;

    /// <summary>The hero only reports changes, and he was dressed before this page was created.</summary>
    private void ShowWornSets()
    {
        var sets = new EquipmentSuitObjRoot();
        sets.reload(heroData.suitData?.equipments.Values.ToList() ?? []);
        changeEquipmentSuitAction(sets.targetObj, sets.showObjs);
    }

    /// <param name="o">The set whose bonus is active; null for none.</param>
    /// <param name="objs">Without an active bonus: the sets of which the hero wears some pieces.</param>
    private void changeEquipmentSuitAction(EquipmentSuitObj? o, List<EquipmentSuitObj>? objs)
    {
        var glows = Scope.Fresh("glows");
        (suitObj, showSuitObj) = (o, objs?.MinBy(getSuitOrder));
        var worn = heroData.suitData?.equipments ?? [];
        var isInForce = o?.IsFor(heroData.suitData?.weapon) == true;
        if (worn.Keys.All(static slot => slot == EquipmentSlot.Weapon))
            titleBtn.Text = LocalizedUtils.StringForKey("装备");
        else if (isInForce || o == null && showSuitObj != null)
            titleBtn.Text = Describe((o ?? showSuitObj)!);
        else
            titleBtn.Text = LocalizedUtils.StringForKey("套装加成：无");
        if (!isInForce)
            return;

        Light(glows, titleBtn, TitleGlowPlace, "ui1", 0.4f);
        foreach (var (slot, piece) in worn)
        {
            var node = heroEquipNode.equipSlotNodeList[slot];
            if (slot is >= EquipmentSlot.Helmet and <= EquipmentSlot.Wrist && piece.config.suitConfig == o!.suitData.config)
                Light(glows, node, node.Size / 2, "ui2", 1);
        }

        static string Describe(EquipmentSuitObj set) => $"{set.suitData.name}{set.count}/{set.suitData.datas.Count}";
    }

    /// <summary>The sort key, lowest first: sets for the worn weapon, then more pieces worn, then more stars.</summary>
    private int getSuitOrder(EquipmentSuitObj o)
    {
        var isForOtherWeapon = heroData.suitData?.weapon is { } weapon
            && weapon.config.showWeaponCategory != o.suitData.config.weaponType;
        return 110 - o.suitData.config.quality - 10 * o.count + (isForOtherWeapon ? 100 : 0);
    }

    private static void Light(Scope glows, UIComponent on, Vector2 place, string animation, float scale)
    {
        if (UIEffect.Show(Glow, on, place, scale) is not { graph: { } graph } glow)
            return;

        glow.setAnimation(animation, true);
        glows.Defer(graph.Dispose);
    }

    private void reloadSuitInfoBtn() => showSuitInfo.SelectedIndex = educationData.equipmentDataRoot.dataList.Any(
        static kind => kind.instanceCount > 0 && kind.config.type is >= EquipmentSlot.Helmet and <= EquipmentSlot.Max) ? 1 : 0;

    private void OnClickInfoBtn()
    {
        if (suitOpened && tab.SelectedIndex != VanityTab)
            PopupManager.Instance.ShowWindow(new SuitBonusWindow((suitObj ?? showSuitObj)?.suitData, heroData.suitData?.weapon));
    }
}
