using EducationUI;

namespace Game.Battle;

/// <summary>A text that stays over a unit's head, such as the name of an effect. There is only one at a time.</summary>
public sealed class UnitTextObject
{
    private const float Height = 100;
    private const float ShineDelay = 0.5f;

    private readonly PhaseClock clock = new();
    private string? _key;
    private string _text = "";
    private string? _url;
    private string _page = "";
    private Transition? _ani;
    private bool _needUpdate;
    private string? _needUpdateKey;
    private bool _visible;

    /// <summary>The unit. Set from <see cref="startWithUnit"/> to <see cref="stop"/>.</summary>
    public HealthUnit? unit { get; private set; }

    public UnitTextNode? textNode { get; private set; }

    public EducationNode? mainNode => unit?.mainNode;

    public bool visible
    {
        get => _visible;
        set
        {
            if (_visible == value)
                return;

            _visible = value;
            Show();
        }
    }

    /// <summary>The place of a text over a unit's head.</summary>
    /// <param name="layer">The layer on which the text lies.</param>
    /// <param name="order">One of <see cref="HeadUIOrder"/>.</param>
    internal static Vector2 PlaceOver(Unit unit, UIObject layer, int order) => unit.getHeadXY(
        layer, unit is HealthUnit { group: UnitGroup.Hero or UnitGroup.Foe } living
            ? new Vector2(0, living.getHeadHeight(order))
            : Vector2.One);

    public void startWithUnit(HealthUnit unit)
    {
        this.unit = unit;
        unit.hideUIChangedEvent += OnHideUIChanged;
        unit.addHeadUIHeight(HeadUIOrder.Text, Height);
        textNode = unit.mainNode.popUnitTextNode();
        if (textNode == null)
            return;

        unit.mainNode.battleNode.fgUINode.AddChild(textNode);
        unit.mainNode.DamageTexts.KeptFree.Add(textNode);
        textNode.SetPivot(0.5f, 0.5f, asAnchor: true);
        textNode.textNode.Position = textNode.Size / 2;
        textNode.textNode.textNode.Position = Vector2.Zero;
        textNode.page.SelectedPage = "heal";
        textNode.iconPage.SelectedIndex = (int)DamageIconType.normal;
        _visible = false;
        Show();
        UpdatePosition();
    }

    public void stop()
    {
        if (unit == null)
            return;

        unit.hideUIChangedEvent -= OnHideUIChanged;
        unit.removeHeadUIHeight(HeadUIOrder.Text, Height);
        _ani?.Stop();
        if (textNode != null)
            unit.mainNode.DamageTexts.KeptFree.Remove(textNode);
        unit.mainNode.pushUnitTextNode(textNode);
        textNode = null;
        unit = null;
    }

    public void update(float dt)
    {
        if (_visible)
            UpdatePosition();
        if (_needUpdate && clock.Passed(dt))
            removeText(_needUpdateKey!);
    }

    /// <summary>Shows a text, and replaces the one before.</summary>
    /// <param name="delay">Seconds after which the text disappears; 0 for never.</param>
    /// <param name="url">The address of an icon beside the text.</param>
    /// <param name="page">The text's style: a page of its display.</param>
    /// <param name="aniName">The animation that is repeated while the text is shown.</param>
    public void addText(string key, string text, float delay = 0, string? url = null, string page = "heal", string aniName = "shineAni")
    {
        if (unit is { IsMute: true })
            return;

        var ani = textNode?.GetTransition(aniName);
        if (_ani != ani)
            _ani?.Stop();
        (_key, _text, _url, _page, _ani) = (key, text, url, page, ani);
        _needUpdate = delay > 0;
        _needUpdateKey = key;
        clock.Start(delay);
        updateText();
    }

    public void updateText()
    {
        if (_key == null)
        {
            textNode?.showText("");
            visible = false;
            _ani?.Stop();
            return;
        }

        if (textNode != null)
        {
            textNode.page.SelectedPage = _page;
            textNode.showText(_text, _url);
        }

        visible = true;
        UpdatePosition();
        if (_ani is { Playing: false })
            _ani.Play(null, -1, ShineDelay);
    }

    public void removeText(string key)
    {
        if (_key != key)
            return;

        Forget();
        updateText();
    }

    public void clearText()
    {
        Forget();
        textNode?.showText("");
    }

    private void Forget()
    {
        _key = null;
        _text = "";
        _needUpdate = false;
    }

    private void UpdatePosition()
    {
        if (unit == null || textNode?.Parent is not { } layer)
            return;

        var name = unit is Foe { IsNamed: true } foe ? foe.foeNode.nameLabel?.Height ?? 0 : 0;
        var place = PlaceOver(unit, layer, HeadUIOrder.Text) - new Vector2(0, name + textNode.Overhang);
        if (unit is Hero) // a foe may still be on its way into the picture
            place.X = Math.Clamp(place.X, Math.Min(textNode.Reach, layer.Width / 2), Math.Max(layer.Width - textNode.Reach, layer.Width / 2));
        textNode.Position = place;
    }

    private void OnHideUIChanged(bool hide) => Show();

    private void Show()
    {
        textNode?.Visible = _visible && unit is not { hideUI: true };
    }
}
