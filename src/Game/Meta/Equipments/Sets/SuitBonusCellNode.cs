/*
 * Shows one set as a row of SuitBonusWindow: how many members are worn, the members themselves and
 * the bonus for each number of pieces. The public reload binds the row to a set and subscribes to
 * the player's equipment; the private one redraws everything and runs again whenever a piece of
 * this set is put on, taken off, gained or lost. The page it selects also decides what the button
 * does.
 */
using EducationUI;

namespace EquipmentUI;

/// <summary>A set with its pieces and bonuses. Its button puts on the player's pieces, or leads to the chests.</summary>
public partial class SuitBonusCellNode
{
    private const float NotInForce = 0.4f;

    private EducationNode educationNode = null!;
    private EquipmentSuitConfig suitCon = null!;

    private HeroSuitData? Loadout => educationNode.mainData.heroData.suitData;

    /// <summary>
    /// Queried anew at each enumeration; members without player data are left out.
    /// </summary>
    private IEnumerable<EquipmentData> Kinds =>
        suitCon.equipmentCons.Select(kind => educationNode.mainData.equipmentDataRoot.getData(kind.id)).OfType<EquipmentData>();

    protected override void OnCreated() => btn.Clicked.Add(onClickBtn);

    public void reload(EquipmentSuitConfig suitCon, EducationNode educationNode)
    {
        // The window's list is virtual and reuses rows for other sets, so the scope is renewed
        // before listening for the new one.
        Scope.Renew(educationNode);
        (this.suitCon, this.educationNode) = (suitCon, educationNode);
        Scope.Listen(educationNode.mainData, it =>
        {
            it.equipEquipmentToSuitAction += (_, piece) => OnPieceChanged(piece);
            it.unequipEquipmentFromSuitAction += (_, piece) => OnPieceChanged(piece);
            it.addEquipmentInstanceEvent += OnPieceChanged;
            it.removeEquipmentInstanceEvent += OnPieceChanged;
        });
        reload();
    }

    private void reload()
    {
        var kinds = Kinds.ToList();
        var owned = kinds.Count(static kind => kind.instanceCount > 0);
        var worn = kinds.Count(IsWorn);
        nameLabel.Text = LocalizedUtils.Format("{0}加成({1}/{2})", LocalizedUtils.StringForKey(suitCon.name), worn, kinds.Count);
        // Up to one owned kind counts as unlocked, even if it is worn. With three owned, two worn
        // gives complete and three gives used.
        page.SelectedPage = owned <= 1 ? "unlocked" : owned == worn ? "used" : "complete";
        equipmentList.Fill(kinds, (SuitBonusEquipCellNode cell, EquipmentData kind) => cell.reload(kind, IsWorn(kind)));

        var bonus = new EquipmentSuitInstance();
        bonus.reloadByConfig(suitCon);
        // One row for each count that brings a bonus: five kinds give 3, 4 and 5. With two kinds
        // the length is 0 and the list stays empty.
        var steps = Enumerable.Range(EquipmentSuit.BaseCount, Math.Max(0, kinds.Count - EquipmentSuit.BaseCount + 1)).ToList();
        descList.Fill(steps, (SuitDescNode row, int pieces) =>
        {
            row.titleLabel.Text = LocalizedUtils.Format("{0}件效果", pieces);
            // All rows share one bonus object, so each sets its own level outright before reading
            // the text: 3 pieces are level 1, 5 are level 3.
            bonus.upgradeLevel(EquipmentSuit.LevelFor(pieces), replace: true);
            row.descLabel.Text = bonus.localizedDesc;
            // Only the row for the exact count is bright, since a higher level replaces the lower
            // ones: with four worn, the row for 3 is dim.
            row.descLabel.Alpha = pieces == worn ? 1 : NotInForce;
        });
    }

    /// <summary>
    /// Compares kinds, not single pieces, so any copy of the kind counts. Without a loadout nothing
    /// is worn.
    /// </summary>
    private bool IsWorn(EquipmentData kind) => Loadout?.getInstance(kind.config.type)?.config.id == kind.config.id;

    private void OnPieceChanged(EquipmentInstance piece)
    {
        if (piece.config.suitConfig == suitCon)
            reload();
    }

    private void onClickBtn()
    {
        if (page.SelectedPage == "unlocked")
        {
            educationNode.LeaveForStore(StoreUI.StoreMainNode.ChestPageIndex);
        }
        else if (page.SelectedPage == "complete" && Loadout is { } loadout)
        {
            // Pieces already worn stay on. Of the others the best that no other loadout wears, if there is one.
            var pieces = Kinds.Where(kind => kind.instanceCount > 0 && !IsWorn(kind))
                .Select(kind => kind.instanceDatas.MaxBy(piece => (piece.IsFreeFor(loadout.id), piece.autoEquipValue2))!)
                .Where(piece => educationNode.checkCanEquip(loadout, piece));
            // The query runs here, and ToDictionary throws on a repeated key, so the set may offer
            // only one piece per equipment type.
            educationNode.TryWear(loadout, pieces.ToDictionary(static piece => piece.config.type, EquipmentInstance? (piece) => piece));
        }
    }
}
