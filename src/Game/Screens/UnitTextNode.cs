using Game.Meta.Equipments;

namespace EducationUI;

/// <summary>A number or a word that floats over a unit.</summary>
public partial class UnitTextNode
{
    protected override void OnCreated()
    {
        page.Changed.Add(ShowPages);
        iconPage.Changed.Add(ShowPages);
    }

    /// <param name="url">A picture beside it.</param>
    /// <param name="equipmentConfig">The weapon that it comes from.</param>
    public void showText(string? text, string? url = null, EquipmentConfig? equipmentConfig = null)
    {
        var inner = textNode.textNode;
        inner.damageLabel.Text = text ?? "";
        inner.damageLabel1.Text = text ?? "";
        inner.damageLabel2.Text = text ?? "";
        inner.damageLabel3.Text = text ?? "";
        inner.iconNode.Visible = !string.IsNullOrEmpty(url);
        if (!string.IsNullOrEmpty(url))
            inner.iconNode.Url = url;
        // TODO: common screens - equipmentConfig shows in weaponNode.weaponNode
    }

    /// <summary>The look is chosen here and lies further in.</summary>
    private void ShowPages()
    {
        textNode.textNode.page.SelectedIndex = page.SelectedIndex;
        textNode.textNode.iconPage.SelectedIndex = iconPage.SelectedIndex;
    }
}
