namespace EquipmentUI;

/// <summary>One requirement of the next smith level, with the first spare chosen for it.</summary>
public partial class EquipmentSmithMaterialNode
{
    public EquipmentInstance smithInstance { get; private set; } = null!;

    public EquipmentSmithMatObject matObj { get; private set; } = null!;

    /// <summary>A count such as "(1/2)"; the first number is red while it is too small.</summary>
    public static string Tally(double have, double need) => string.Format(
        have < need ? "([color=#ff4400]{0}[/color]/{1})" : "({0}/{1})", ObjectConvert.toMPString(have), ObjectConvert.toMPString(need));

    public void reload(EquipmentInstance smithInstance, EquipmentSmithMatObject matObj)
    {
        Scope.Clear();
        (this.smithInstance, this.matObj) = (smithInstance, matObj);
        quality.SelectedIndex =
            1 + (matObj.mcon.type == EquipmentSmithUpgradeMaterial.Self ? smithInstance.config.quality.id : matObj.mcon.actualQu);
        nameLabel.Text = getMaterialTitle();
        countLabel.Text = Tally(matObj.selectCount, matObj.needCount);
        isRedPoint.SelectedIndex = matObj.isFull ? 1 : 0;
        isEmpty.SelectedIndex = matObj.selectCount == 0 ? 1 : 0;
        node.reload(matObj.materialList.FirstOrDefault());
    }

    public string getMaterialTitle() =>
        (matObj.mcon.smithLevel == IC.NotFound ? "" : LocalizedUtils.Format("{0}阶的", matObj.mcon.smithLevel))
        + SmithyText.StarsOf(matObj.mcon) + SmithyText.KindOf(matObj.mcon, smithInstance);
}
