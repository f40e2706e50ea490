using EducationUI;
using Engine.Window;

namespace Game.Battle;

/// <summary>
/// One number or text that rises from a unit. It is removed when all its animations have ended, and is used again, because there
/// are dozens in each second.
/// </summary>
public sealed class DamageTextObject : UnitObject, IRisingText
{
    /// <summary>The distance that the lowest number keeps from the unit's name, its row of icons, or its health bar.</summary>
    private const float NameRoom = 84;

    private const float RowRoom = 60;
    private const float BarRoom = 44;

    /// <summary>The opacity of a number that newer ones have pushed to the top.</summary>
    private const float FaintestShare = 0.6f;

    private readonly Action onMotionOver;
    private Transition? motion;
    private int currentDeleteLaterCount;
    private int deleteLaterCount;
    private bool isOutOfSight;
    private bool isCrowdedOut;
    private float lift;

    public DamageTextObject() => onMotionOver = setDeleteDirty;

    public UnitTextNode? textNode { get; private set; }

    /// <summary>Whether the text is over.</summary>
    public bool deleteLater { get; private set; }

    public string countText { get; set; } = "";

    public DamageTextType textType { get; set; }

    public DamageIconType iconType { get; set; }

    /// <summary>With any other number, the text stays until the unit leaves the field.</summary>
    public DamageAnimeType animeType { get; set; }

    /// <summary>Above 0, the text flies to the left.</summary>
    public float unitScaleX { get; set; }

    /// <summary>The address of an icon beside the text.</summary>
    public string? url { get; set; }

    public EquipmentConfig? equipmentConfig { get; set; }

    public float scale { get; set; } = 1;

    public float alpha { get; set; } = 1;

    public float timeScale { get; set; } = 1;

    /// <summary>The distance from the text's usual place over the head, in screen units.</summary>
    public Vector2 offset { get; set; }

    /// <summary>The tag by which the owner finds the text again.</summary>
    public string? tag { get; set; }

    public bool IsNews { get; set; }

    /// <summary>The sum of the changes of health that the number shows; null if it cannot be shared by several hits.</summary>
    public double? Change { get; private set; }

    /// <summary>Seconds since the text began to rise.</summary>
    public float Age { get; private set; }

    public override void start()
    {
        currentDeleteLaterCount = 0;
        deleteLaterCount = 1;
        (lift, isCrowdedOut) = (0, false);
        (Change, Age) = (null, 0);
        textNode = unit.mainNode.popUnitTextNode();
        deleteLater = textNode == null;
        if (textNode == null)
            return;

        textNode.page.SelectedIndex = (int)textType;
        textNode.iconPage.SelectedIndex = (int)iconType;
        var layers = unit.mainNode.battleNode;
        UIComponent layer = iconType switch
        {
            DamageIconType.normal => layers.textUINode,
            DamageIconType.crit => layers.critUINode,
            _ => layers.fgUINode,
        };
        layer.AddChild(textNode);
        textNode.Scale = new Vector2(scale);
        textNode.Alpha = alpha;
        textNode.SetPivot(0.5f, 0.5f, asAnchor: true);
        textNode.showText(countText, url, equipmentConfig);

        motion = MotionOf(textNode);
        if (motion != null)
        {
            motion.Play(onMotionOver);
            motion.TimeScale = timeScale;
        }

        updatePosition();
        unit.mainNode.DamageTexts.Add(this);
    }

    public override void stop()
    {
        if (textNode == null)
            return;

        unit.mainNode.DamageTexts.Remove(this);
        motion?.Stop(); // the next one to use it finds everything in its place
        unit.mainNode.pushUnitTextNode(textNode);
        textNode = null;
    }

    public override void update(float dt) => Age += dt;

    /// <summary>Adds another hit to the same number.</summary>
    public void Count(double change)
    {
        Change = (Change ?? 0) + change;
        countText = ObjectConvert.toMPNString(Change.Value);
        textNode?.showText(countText, url, equipmentConfig);
    }

    /// <summary>Called when one of the text's animations has ended.</summary>
    public void setDeleteDirty()
    {
        if (++currentDeleteLaterCount >= deleteLaterCount)
            deleteLater = true;
    }

    /// <summary>Adds an animation that must end before the text is removed.</summary>
    public void addDeleteDirtyCount() => deleteLaterCount++;

    /// <summary>Shows the source beside the number.</summary>
    /// <param name="quality">The quality that colours the background of the name.</param>
    public void showTextNodeAni3(int quality, string url, string text)
    {
        if (textNode == null)
            return;

        addDeleteDirtyCount();
        var inner = textNode.textNode.textNode;
        inner.textNode3.bg.Url = $"ui://CommonNAUI/{quality}级装备_bg";
        inner.textNode3.iconNode.Url = url;
        inner.textNode3.damageLabel2.Text = text;
        inner.showText3Ani.Play(onMotionOver);
    }

    /// <summary>Moves the text with the unit.</summary>
    public void updatePosition()
    {
        if (textNode?.Parent is { } layer)
            HangOver(StartOver(unit, layer));
    }

    /// <summary>
    /// Where a unit's numbers begin to rise: above its health bar, its icons and its name, whichever is highest.
    /// </summary>
    internal static Vector2 StartOver(Unit unit, UIObject layer) => unit switch
    {
        Foe { IsNamed: true } foe => foe.getHeadXY(layer, new Vector2(0, foe.NameHeight + NameRoom)),
        HealthUnit { hasBuffUI: true } => UnitTextObject.PlaceOver(unit, layer, HeadUIOrder.Buff) - new Vector2(0, RowRoom),
        _ => UnitTextObject.PlaceOver(unit, layer, HeadUIOrder.Health) - new Vector2(0, BarRoom),
    };

    /// <param name="head">The place of the head in the space of the text's layer.</param>
    internal void HangOver(Vector2 head)
    {
        textNode!.Position = head + offset - new Vector2(0, lift);
        isOutOfSight = MathF.Abs(head.X - Screen.Width / 2f) > Screen.Width; // half a screen beyond its edge: none flies that far
        updateHidden();
    }

    public bool Lift(float way, float highest)
    {
        lift += way;
        textNode!.Y -= way;
        isCrowdedOut = lift > highest;
        textNode.Alpha = alpha * (1 - (1 - FaintestShare) * Math.Clamp(lift / highest, 0, 1));
        updateHidden();
        return !isCrowdedOut;
    }

    public void updateHidden()
    {
        textNode?.Visible = !isOutOfSight && !isCrowdedOut && unit is not HealthUnit { hideDamage: true };
    }

    private Transition? MotionOf(UnitTextNode node)
    {
        var left = unitScaleX > 0;
        return animeType switch
        {
            DamageAnimeType.show => node.showAni,
            DamageAnimeType.normal => left ? node.lani2 : node.rani2,
            DamageAnimeType.skill => left ? node.lani1 : node.rani1,
            DamageAnimeType.crit => left ? node.lani3 : node.rani3,
            DamageAnimeType.strongCrit => left ? node.lani4 : node.rani4,
            _ => null,
        };
    }
}
