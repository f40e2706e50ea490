using CommonUI;

namespace EducationUI;

/// <summary>A number or a word that floats over a unit.</summary>
public partial class UnitTextNode
{
    private const float WeaponGap = 12;

    private string text = "";
    private WeaponIconNode? weaponIcon;

    /// <summary>The label of the current style. The others stay empty, since texts cost time.</summary>
    private TextField Label
    {
        get
        {
            var inner = textNode.textNode;
            if (iconPage.SelectedIndex is (int)DamageIconType.skill or (int)DamageIconType.fgText)
                return inner.damageLabel2;

            if (IsCritical)
                return inner.damageLabel3;
            return page.SelectedIndex is (int)DamageTextType.heal or (int)DamageTextType.foeDodge ? inner.damageLabel1 : inner.damageLabel;
        }
    }

    /// <summary>How much further down the text reaches than a single line would: its lines are centred as one block.</summary>
    public float Overhang { get; private set; }

    /// <summary>The room that the text needs to each side of its middle, also while it shines.</summary>
    public float Reach => Label.Width * 0.55f;

    public bool IsCritical => page.SelectedIndex
        is (int)DamageTextType.critical or (int)DamageTextType.critical1 or (int)DamageTextType.critical2 or (int)DamageTextType.dotCrit;

    /// <summary>The rectangle that its letters currently cover, in the space of its layer.</summary>
    public Rect PrintedArea
    {
        get
        {
            const float lineShare = 0.8f, captionHeight = 44;
            var caption = Label == textNode.textNode.damageLabel3 ? captionHeight : 0;
            var scale = Scale * textNode.Scale;
            var size = new Vector2(Label.Width, Label.Height * lineShare) * scale;
            var corner = Position + (textNode.Position - Size / 2) * Scale - size / 2;
            return new Rect(corner.X, corner.Y - caption * scale.Y, size.X, size.Y + caption * scale.Y);
        }
    }

    protected override void OnCreated()
    {
        page.Changed.Add(ShowPages);
        iconPage.Changed.Add(ShowPages);
    }

    /// <param name="url">Address of a picture beside the text.</param>
    /// <param name="equipmentConfig">The weapon that caused it.</param>
    public void showText(string? text, string? url = null, EquipmentConfig? equipmentConfig = null)
    {
        this.text = text ?? "";
        Label.Text = this.text;
        var lines = 1 + this.text.AsSpan().Count('\n');
        Overhang = lines > 1 ? Label.Height * (lines - 1) / lines / 2 : 0;
        var icon = textNode.textNode.iconNode;
        icon.Visible = !string.IsNullOrEmpty(url);
        if (icon.Visible)
            icon.Url = url!;
        ShowWeapon(equipmentConfig);
    }

    private void ShowWeapon(EquipmentConfig? weapon)
    {
        var holder = textNode.textNode.weaponNode;
        holder.Visible = weapon != null;
        if (weapon == null)
            return;

        // Created when first needed: few of the hundreds of numbers have an icon.
        weaponIcon ??= (WeaponIconNode)holder.weaponNode.AddChild(WeaponIconNode.CreateInstance()!);
        weaponIcon.hideStar.SelectedIndex = 1;
        weaponIcon.reload(weapon);
        holder.X = Label.Left - holder.Width - WeaponGap;
    }

    /// <summary>Passes the chosen style on to the nested components.</summary>
    private void ShowPages()
    {
        textNode.textNode.page.SelectedIndex = page.SelectedIndex;
        textNode.textNode.iconPage.SelectedIndex = iconPage.SelectedIndex;
        Label.Text = text;
    }
}
