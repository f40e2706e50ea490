namespace Game.Battle;

/// <summary>The numbers and texts that rise from one unit.</summary>
public sealed class UnitDamageTextObject : UnitObject
{
    /// <summary>
    /// Hits of one kind within this time, in seconds, are added up to one number, because nobody can read more.
    /// </summary>
    private const float OneNumber = 0.3f;

    /// <summary>Below this share of the unit's largest hit, a number is shown small.</summary>
    private const double SmallShare = 0.2;

    private const float SmallScale = 0.72f;

    /// <summary>The texts, the oldest first.</summary>
    private readonly List<DamageTextObject> _objs = [];

    private double hardest;

    private readonly Stack<DamageTextObject> idle = [];

    public override void start()
    {
        if (BattleCameraRig.Current is { } camera)
            camera.Updated += UpdatePositions;
        if (unit is HealthUnit living)
            living.hideDamageChangedEvent += OnHideDamageChanged;
        hardest = 0;
    }

    public override void update(float dt)
    {
        for (var i = 0; i < _objs.Count;)
        {
            _objs[i].update(dt);
            if (_objs[i].deleteLater)
                End(i);
            else
                i++;
        }
    }

    public override void stop()
    {
        if (BattleCameraRig.Current is { } camera)
            camera.Updated -= UpdatePositions;
        if (unit is HealthUnit living)
            living.hideDamageChangedEvent -= OnHideDamageChanged;
        while (_objs.Count > 0)
            End(_objs.Count - 1);
    }

    /// <param name="unitScaleX">Above 0 the text flies to the left, below 0 to the right; 0 uses the side that the unit faces.</param>
    /// <param name="isNews">Whether the player is told this only once, so that no number may push it away.</param>
    public void addText(
        string text,
        DamageTextType textType = DamageTextType.normal,
        DamageAnimeType animeType = DamageAnimeType.show,
        DamageIconType iconType = DamageIconType.normal,
        float unitScaleX = 0,
        string? url = null,
        EquipmentConfig? equipmentConfig = null,
        float scale = 1,
        Vector2 offset = default,
        string? tag = null,
        float timeScale = 1,
        float alpha = 1,
        bool isNews = false)
    {
        if (unit is HealthUnit { IsMute: true })
            return;

        var made = idle.TryPop(out var used) ? used : new DamageTextObject { unit = unit };
        made.countText = text;
        made.textType = textType;
        made.animeType = animeType;
        made.iconType = iconType;
        made.unitScaleX = unitScaleX != 0 ? unitScaleX : unit.scaleX;
        made.url = url;
        made.equipmentConfig = equipmentConfig;
        made.scale = scale;
        made.offset = unitScaleX > 0 ? offset with { X = -offset.X } : offset;
        made.tag = tag;
        made.timeScale = timeScale;
        made.alpha = alpha;
        made.IsNews = isNews;
        made.start();
        _objs.Add(made);
        unit.mainNode.DamageTexts.ArrangeAfter(unit); // the view may have had its turn in this frame already
    }

    /// <summary>Shows a hit: added to the last number if that has only just begun to rise, or as a new one.</summary>
    /// <param name="change">The change of the unit's health.</param>
    public void addHit(double change, DamageTextType textType, DamageAnimeType animeType, float unitScaleX, float scale, float alpha)
    {
        hardest = Math.Max(hardest, Math.Abs(change));
        for (var i = _objs.Count - 1; i >= 0 && _objs[i].Age < OneNumber; i--)
        {
            if (_objs[i].textType != textType || _objs[i].Change == null)
                continue;

            _objs[i].Count(change);
            return;
        }

        var size = Math.Abs(change) < hardest * SmallShare ? scale * SmallScale : scale;
        addRandomOffsetText("", textType, animeType, unitScaleX: unitScaleX, scale: size, alpha: alpha);
        _objs[^1].Count(change);
        unit.mainNode.DamageTexts.ArrangeAfter(unit);
    }

    /// <summary>Shows a text at a random distance from the others, so that the player can read all of them.</summary>
    public void addRandomOffsetText(
        string text,
        DamageTextType textType = DamageTextType.normal,
        DamageAnimeType animeType = DamageAnimeType.show,
        DamageIconType iconType = DamageIconType.normal,
        float unitScaleX = 0,
        string? url = null,
        EquipmentConfig? equipmentConfig = null,
        float scale = 1,
        float alpha = 1)
    {
        var column = IntConvert.toCCRandomIndex(2) * 100;
        var row = IntConvert.toCCRandomIndex(2) * 40;
        var (n, m) = (FloatConvert.toCCRandomMINUS11(20), FloatConvert.toCCRandomMINUS11(20));
        var offset = animeType switch
        {
            DamageAnimeType.skill or DamageAnimeType.crit => new Vector2(n + column, row),
            DamageAnimeType.strongCrit => new Vector2(column - 60, row),
            _ => new Vector2(n + column - 60, m + row),
        };
        addText(text, textType, animeType, iconType, unitScaleX, url, equipmentConfig, scale, offset, alpha: alpha);
    }

    /// <summary>Finds a text by its tag. Use it at once: when the text is over, the object is used for another one.</summary>
    public DamageTextObject? getTextObject(string tag)
    {
        foreach (var text in _objs)
        {
            if (text.tag == tag)
                return text;
        }

        return null;
    }

    private void End(int index)
    {
        var text = _objs[index];
        _objs.RemoveAt(index);
        text.stop();
        idle.Push(text);
    }

    private void UpdatePositions()
    {
        // All texts hang over the same head, and its place on the screen is expensive to find.
        UIComponent? layer = null;
        var head = Vector2.Zero;
        foreach (var text in _objs)
        {
            if (text.textNode?.Parent is not { } parent)
                continue;

            if (parent != layer)
                (layer, head) = (parent, DamageTextObject.StartOver(unit, parent));
            text.HangOver(head);
        }

        if (_objs.Count > 0)
            unit.mainNode.DamageTexts.ArrangeAfter(unit);
    }

    private void OnHideDamageChanged(bool hide)
    {
        foreach (var text in _objs)
            text.updateHidden();
    }
}
