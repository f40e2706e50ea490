using CommonUI;

namespace EducationUI;

/// <summary>A number or a word that floats over a unit.</summary>
public partial class UnitTextNode
{
    private const float WeaponGap = 12;

    private string text = "";
    private WeaponIconNode? weaponIcon;

    /// <summary>Each has a look of its own, and only one shows. Letters take time, so the others stay empty.</summary>
    private TextField Label
    {
        get
        {
            var inner = textNode.textNode;
            if (iconPage.SelectedIndex is DamageIconType.skill or DamageIconType.fgText)
                return inner.damageLabel2;

            return page.SelectedIndex switch
            {
                DamageTextType.critical or DamageTextType.critical1 or DamageTextType.critical2 or DamageTextType.dotCrit =>
                    inner.damageLabel3,
                DamageTextType.heal or DamageTextType.foeDodge => inner.damageLabel1,
                _ => inner.damageLabel,
            };
        }
    }

    /// <summary>What its letters cover right now, in the space of its layer.</summary>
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

    /// <param name="url">A picture beside it.</param>
    /// <param name="equipmentConfig">The weapon that it comes from.</param>
    public void showText(string? text, string? url = null, EquipmentConfig? equipmentConfig = null)
    {
        this.text = text ?? "";
        Label.Text = this.text;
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

        // Few numbers need one, and there are hundreds of them.
        weaponIcon ??= (WeaponIconNode)holder.weaponNode.AddChild(WeaponIconNode.CreateInstance()!);
        weaponIcon.hideStar.SelectedIndex = 1;
        weaponIcon.reload(weapon);
        holder.X = Label.Left - holder.Width - WeaponGap;
    }

    /// <summary>The look is chosen here and lies further in.</summary>
    private void ShowPages()
    {
        textNode.textNode.page.SelectedIndex = page.SelectedIndex;
        textNode.textNode.iconPage.SelectedIndex = iconPage.SelectedIndex;
        Label.Text = text;
    }
}
