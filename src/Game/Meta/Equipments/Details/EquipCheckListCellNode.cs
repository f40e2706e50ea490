/*
 * Draws one row of the equipment page and handles its buttons. reload stores the piece and its
 * context first, then fills the labels from them. The listeners added in OnCreated read the same
 * stored values when they fire, so a row reused for another piece acts on the piece it shows by
 * then.
 */
using EducationUI;

namespace EquipmentUI;

/// <summary>A row for one piece of equipment: its properties and skills, with buttons to view it and to put it on.</summary>
public partial class EquipCheckListCellNode
{
    private const float SkillsThatFit = 5.5f;

    private EducationNode educationNode = null!;

    public EquipmentInstance equipmentInstance { get; private set; } = null!;

    public void reload(EducationNode educationNode, EquipmentInstance equipmentInstance)
    {
        (this.educationNode, this.equipmentInstance) = (educationNode, equipmentInstance);
        var (piece, skills) = (equipmentInstance, equipmentInstance.getISkillList());
        iconLoader.reload(educationNode, piece);
        nameLabel.Text = piece.name;
        attributeLabel.Text = Given(BattleProperty.Attack, "<img src='ui://CommonUI/attackIcon'  width=50 height=50 />+{0} ")
            + Given(BattleProperty.Health, "<img src='ui://CommonUI/healthIcon'  width=50 height=50 />+{0} ");
        equipType.SelectedPage = piece.config.isWeapon ? "weapon" : piece.isMaterial ? "material" : "equipment";
        isEquiped.SelectedIndex = piece.equiped ? 1 : 0;
        skillList.Fill(piece.config.isWeapon ? skills : [],
            static (SkillShowNode cell, IEquipmentSkillInstance skill) => cell.reload(skill));
        // Five skills keep full size, since 5.5 / 5 is above 1 and is cut to 1; eleven shrink to
        // 5.5 / 11 = 0.5. The inner Max avoids a division by zero for a piece without skills.
        skillList.Scale = new Vector2(Math.Min(1, SkillsThatFit / Math.Max(1, skills.Count)));
        descLabel.Text = piece.isMaterial
            ? LocalizedUtils.StringForKey(piece.config.objectConfig?.Desc)
            : piece.caps.FirstOrDefault()?.desc ?? "";
        skillLabel.Text = LocalizedUtils.Format(
            piece.config.isWeapon
                ? "[size=35]技能等级[/size]:[color=#ff6600]{0}[/color]/{1}"
                : "[size=35]词条等级[/size]:[color=#ff6600]{0}[/color]/{1}",
            piece.totalSkillLevel, piece.maxTotalSkillLevel);
    }

    protected override void OnCreated()
    {
        equipBtn.Clicked.Add(onClickEquipBtn);
        viewBtn.Clicked.Add(() => PopupManager.Instance.ShowWindow(
            new EquipmentWindow(equipmentInstance, () => reload(educationNode, equipmentInstance))));
        TouchBegan.Add(() => educationNode.mainData.viewEquipment(equipmentInstance));
    }

    /// <summary>
    /// A missing property reads as 0, and zero or less gives an empty text without an icon. Reads
    /// equipmentInstance, so reload has to set that first.
    /// </summary>
    private string Given(string key, string format) => equipmentInstance.properties.GetValueOrDefault(key) is > 0 and var value
        ? LocalizedUtils.Format(format, ObjectConvert.toMPString(value))
        : "";

    private void onClickEquipBtn()
    {
        var piece = equipmentInstance;
        if (piece.equiped)
            return;

        var suits = educationNode.mainData.heroData.suitList;
        // Takes the first loadout whose slot for this type is empty: if the first has a helmet and
        // the second has none, a helmet goes to the second. Nothing is swapped out, so without a
        // free slot the player gets a toast.
        if (suits.FirstOrDefault(suit => suit.getInstance(piece.config.type) == null) is { } free)
            educationNode.tryEquipEquipment(free, piece);
        else
            Toast.Show("请先卸下一件装备");
    }
}
