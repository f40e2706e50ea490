/*
 * Shows one piece and keeps its marks current. reload drops the former subscriptions, listens to
 * the piece and to the player's data, then draws everything once. Events of the piece redraw the
 * part concerned; events of the player's data mostly pass through ReloadHintIf, which skips those
 * that cannot matter to this piece. reloadUpgradeStatus decides the upgrade mark from the current
 * state, so it can be called at any time.
 */
using EducationUI;

namespace EquipmentUI;

/// <summary>A cell for one of the player's pieces, marked as new, worn or locked, and if it can be upgraded now.</summary>
public partial class EquipmentCellNode
{
    public EducationNode educationNode { get; private set; } = null!;

    public EducationData educationData => educationNode.mainData;

    public EquipmentInstance? equipmentInstance { get; private set; }

    public CommonUI.WeaponIconNode node => iconNode;

    /// <param name="equipmentInstance">With null the cell keeps its last picture and listens to nothing.</param>
    public void reload(EducationNode educationNode, EquipmentInstance? equipmentInstance)
    {
        // Comes before the null check, so that a cell reused without a piece stops following its
        // former one.
        Scope.Renew(educationNode);
        (this.educationNode, this.equipmentInstance) = (educationNode, equipmentInstance);
        if (equipmentInstance is not { } piece)
            return;

        Scope.Listen(piece, it =>
        {
            it.equipEvent += reloadEquiped;
            it.unequipEvent += reloadEquiped;
            it.newStateChangeEvent += reloadSubtitleStatus;
            it.upgradeLevelEvent += reloadLevel;
            it.upgradeQualityEvent += reloadLevel;
            it.upgradeSmithEvent += reloadLevel;
            it.halfCostChangeEvent += reloadUpgradeStatus;
        });
        Scope.Listen(educationData, it =>
        {
            // The levelling resource matters only below the maximum level; the forging materials
            // count at any level.
            it.changeResourceEvent += type => ReloadHintIf(
                type == Resource.ResourceForUpgradeEquip && !piece.isMaxLevel
                || type is >= Resource.CommonForgeMat1 and <= Resource.CommonForgeMat3);
            it.addEquipmentInstanceEvent += onEquipmentInstanceChange;
            it.removeEquipmentInstanceEvent += onEquipmentInstanceChange;
            // For a piece of 4 stars at maximum level, a new one of its sort with 4 or 5 stars
            // refreshes the mark; one with 3 or 6 does not.
            it.compoundEquipmentSuccEvent += made =>
                ReloadHintIf(piece.isMaxLevel && IsSameSort(made) && made.quality - piece.quality is 0 or 1);
            it.equipEquipmentToSuitAction += reloadEquipmentInst;
            it.unequipEquipmentFromSuitAction += reloadEquipmentInst;
            it.upgradeEquipmentSkillSuccEvent += (raised, _) => ReloadHintIf(raised == piece);
            it.changeEquipmentProtectedEvent += reloadProtected;
        });
        reloadLevel(piece);
        reloadEquiped();
        reloadSubtitleStatus();
        isProtected.SelectedIndex = piece.isProtected ? 1 : 0;
    }

    public void reloadLevel(EquipmentInstance instance)
    {
        node.reload(equipmentInstance);
        node.isProtected.SelectedIndex = 0; // the cell has a lock of its own
        reloadUpgradeStatus();
    }

    /// <summary>
    /// The suit's id serves as the page index: suit 2 selects page 2, while -1 for an unworn piece
    /// is raised to page 0.
    /// </summary>
    public void reloadEquiped() => equiped.SelectedIndex = Math.Max(0, equipmentInstance?.suitId ?? 0);

    /// <summary>
    /// The event may concern another piece, so the lock is read from the cell's own; the changed
    /// one only matters as possible material.
    /// </summary>
    public void reloadProtected(EquipmentInstance instance)
    {
        isProtected.SelectedIndex = equipmentInstance is { isProtected: true } ? 1 : 0;
        onEquipmentInstanceChange(instance);
    }

    public void reloadUpgradeStatus()
    {
        if (equipmentInstance is not { } piece)
            return;

        // If the piece worn in that slot has 4 stars, a spare with 3 gets no mark. An empty slot
        // counts as 0 stars, so any spare passes.
        if (piece.isMaterial || !DeservesHint(piece))
        {
            upgradeStatus.SelectedPage = "none";
            return;
        }

        upgradeLabel.Text = LocalizedUtils.StringForKey(piece.isMaxLevel ? "可升星!" : "可升级!");
        // Half cost takes precedence, but only if the level can be raised now; otherwise the piece
        // must be improvable in some way to get the plain mark.
        upgradeStatus.SelectedPage = piece.displayHC && educationData.checkEquipCanUpgradeLevel(piece) ? "halfCost"
            : educationData.CanImprove(piece) ? "upgrade" : "none";
    }

    /// <summary>Spares with fewer stars than the piece worn in their slot get no upgrade mark, unless levels cost half.</summary>
    private bool DeservesHint(EquipmentInstance piece) => piece.suitId != IC.NotFound || piece.displayHC
        || piece.quality >= (educationData.heroData.suitData?.getInstance(piece.config.type)?.quality ?? 0);

    /// <summary>
    /// Without a piece in the cell the comparison with null gives false.
    /// </summary>
    private bool IsSameSort(EquipmentInstance other) =>
        other.config.type == equipmentInstance?.config.type && other.config.weaponType == equipmentInstance.config.weaponType;

    private void reloadSubtitleStatus() => subtitleStatus.SelectedPage = equipmentInstance is { isNew: true } ? "new" : "normal";

    /// <summary>
    /// Whether the other piece may be material for this one. For worn pieces any may: smithing takes other types.
    /// </summary>
    private bool MayBeSpare(EquipmentInstance other) => other.isMaterial || IsSameSort(other) || equipmentInstance is { equiped: true };

    private void onEquipmentInstanceChange(EquipmentInstance instance) => ReloadHintIf(MayBeSpare(instance));

    /// <summary>
    /// A change in the same slot alters the star comparison in DeservesHint, even if the weapon is
    /// of another sort and no material for this piece.
    /// </summary>
    private void reloadEquipmentInst(HeroSuitData suitData, EquipmentInstance instance) =>
        ReloadHintIf(instance.config.type == equipmentInstance?.config.type || MayBeSpare(instance));

    private void ReloadHintIf(bool isConcerned)
    {
        if (isConcerned)
            reloadUpgradeStatus();
    }
}
