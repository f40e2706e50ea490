using EducationUI;
using EquipmentUI;

namespace Game.Samples;

/// <summary>How the automatic player judges equipment, and what it spends its iron on.</summary>
internal static class GearHabits
{
    /// <summary>The button that puts on the best pieces.</summary>
    public const string BestOfAll = "autoEquipBtn";

    /// <summary>The button that raises a piece by many levels at once. It is only pressed with plenty of iron.</summary>
    private const string AllIronForOne = "yjBtn";

    private const double PlentyOfIron = 20_000;

    /// <summary>What a set's bonus makes good, as a part of the hero's attack and health together.</summary>
    private const double SmallLoss = 0.02;

    public static bool HasPlentyOfIron => Hub.resourceShowCount(Resource.Iron) >= PlentyOfIron;

    public static bool WearsLowLevels => Hub.heroData.suitData?.equipments.Values.Any(Hub.checkEquipCanUpgradeLevel) ?? false;

    public static bool HoldsTheWeakerWeapon => Hero is { canToggle: true, tryUseType: TryUseType.None }
        && Hub.heroData.suitData is { next: { weapon: not null } other } worn && AttackOf(other) > AttackOf(worn) * 1.05;

    /// <summary>The loadout that it fights with.</summary>
    public static HeroSuitData? Own => Hub.heroData.suitList.MaxBy(AttackOf);

    private static EducationData Hub => EducationNode.Instance!.mainData;

    private static Hero Hero => EducationNode.Instance!.battleObject.hero;

    /// <summary>The attack of its pieces, and of the practice with its weapon.</summary>
    public static double AttackOf(HeroSuitData? suit) =>
        suit == null ? 0 : suit.equipments.Values.Sum(static piece => piece.currentAttack) + PracticeWith(suit.weapon);

    public static int LevelOfPiece(Aim slot) => (slot.Target as HeroEquipSlotNode)?.equipmentInstance?.level ?? 0;

    /// <summary>
    /// Whether the tap would waste iron, or make the hero weaker. With little iron, none is left for spares, and the store gets none before all
    /// worn pieces stand at their top level.
    /// </summary>
    public static bool IsRash(Aim aim) =>
        (!HasPlentyOfIron && (aim.Target.Name == AllIronForOne || aim.Target is EquipmentCellNode { equipmentInstance.equiped: false }))
        || (aim.Target is StoreUI.StoreItemPurchaseButton { curCost.resourceType: Resource.Iron } && (!HasPlentyOfIron || WearsLowLevels))
        || (aim.Path.Contains(BestOfAll, StringComparison.Ordinal) && Hub.heroData.suitData is { } suit
            && (IsBetterAsItIs(suit) || WouldArmTheReserve(suit)));

    /// <summary>
    /// Whether the loadout in reserve would get a better weapon than the one that he fights with. His other pieces can't follow it there, and he would
    /// fight without them.
    /// </summary>
    private static bool WouldArmTheReserve(HeroSuitData suit) =>
        Own is { } own && own != suit
        && Hub.getAutoEquipInstance(suit).GetValueOrDefault(EquipmentSlot.Weapon) is { } best
        && best.currentAttack > (own.weapon?.currentAttack ?? 0);

    /// <summary>
    /// Whether the proposed pieces would make the hero weaker. The game counts stars and sets, but he has practised with his own kind of weapon
    /// and raised the pieces that he wears.
    /// </summary>
    private static bool IsBetterAsItIs(HeroSuitData suit)
    {
        var proposed = Hub.getAutoEquipInstance(suit);
        return (proposed.GetValueOrDefault(EquipmentSlot.Weapon) is { } best && suit.weapon is { } own
                && best.currentAttack + PracticeWith(best) < own.currentAttack + PracticeWith(own))
            || proposed.Sum(slot => ShareOf(slot.Value) - ShareOf(suit.getInstance(slot.Key))) < -SmallLoss;
    }

    /// <summary>The parts of the hero's lasting attack and health that the piece gives, added up.</summary>
    private static double ShareOf(EquipmentInstance? piece) => piece == null ? 0
        : piece.currentAttack / Hero.ins.attackObj.baseResult + piece.currentHealth / Hero.ins.healthObj.maxObj.baseResult;

    private static double PracticeWith(EquipmentInstance? weapon) =>
        weapon == null ? 0 : Hub.weaponDataRoot?.getData(weapon.config.weaponType)?.getExtraAttack() ?? 0;
}
