/*
 * Keeps the texts floating over one unit from creation until they ask to be removed. addText
 * builds a text, starts it and appends it to _objs; addRandomOffsetText only works out a scattered
 * offset and goes through addText. The per-frame update advances the texts, stops those that have
 * set deleteLater and drops them afterwards. start and stop both leave the list empty, but only
 * stop also stops the texts still in it.
 */
using System.Numerics;
using Game.Core;
using Game.Meta.Equipments;

namespace Game.Battle;

/// <summary>The numbers and words that rise from one unit.</summary>
public sealed class UnitDamageTextObject : UnitObject
{
    /// <summary>The oldest first.</summary>
    private readonly ExtendList<DamageTextObject> _objs = [];

    public override void start() => _objs.Clear();

    public override void update(float dt)
    {
        // Removal waits until the loop is done, so the list isn't changed while it is gone
        // through, and RemoveAll runs only in frames where a text has ended.
        var anyOver = false;
        foreach (var text in _objs.Array)
        {
            text.update(dt);
            if (!text.deleteLater)
                continue;

            text.stop();
            anyOver = true;
        }

        if (anyOver)
            _objs.RemoveAll(static text => text.deleteLater);
    }

    public override void stop()
    {
        foreach (var text in _objs.Array)
            text.stop();
        _objs.Clear();
    }

    /// <param name="textType">One of <see cref="DamageTextType"/>.</param>
    /// <param name="animeType">One of <see cref="DamageAnimeType"/>.</param>
    /// <param name="iconType">One of <see cref="DamageIconType"/>.</param>
    /// <param name="unitScaleX">Above 0 it flies off to the left, below 0 to the right; 0 goes by where the unit looks.</param>
    public void addText(
        string text,
        int textType = 0,
        int animeType = 0,
        int iconType = 0,
        float unitScaleX = 0,
        string? url = null,
        EquipmentConfig? equipmentConfig = null,
        float scale = 1,
        Vector2 offset = default,
        string? tag = null,
        float timeScale = 1,
        float alpha = 1)
    {
        // The offset is mirrored by the argument alone, not by the unit's own scaleX: with
        // unitScaleX 1 an offset of (40, 10) becomes (-40, 10), with 0 or -1 it stays.
        var made = new DamageTextObject
        {
            unit = unit,
            countText = text,
            textType = textType,
            animeType = animeType,
            iconType = iconType,
            unitScaleX = unitScaleX != 0 ? unitScaleX : unit.scaleX,
            url = url,
            equipmentConfig = equipmentConfig,
            scale = scale,
            offset = unitScaleX > 0 ? offset with { X = -offset.X } : offset,
            tag = tag,
            timeScale = timeScale,
            alpha = alpha,
        };
        made.start();
        _objs.Add(made);
    }

    /// <summary>Beside the others, so that the player can read all of them.</summary>
    public void addRandomOffsetText(
        string text,
        int textType = 0,
        int animeType = 0,
        int iconType = 0,
        float unitScaleX = 0,
        string? url = null,
        EquipmentConfig? equipmentConfig = null,
        float scale = 1,
        float alpha = 1)
    {
        var column = IntConvert.toCCRandomIndex(2) * 100;
        var row = IntConvert.toCCRandomIndex(2) * 40;
        var (n, m) = (FloatConvert.toCCRandomMINUS11(20), FloatConvert.toCCRandomMINUS11(20));
        // Skills and crits scatter by n only sideways, strong crits not at all, others both ways.
        // With n 5, m 3, column 100 and row 40 the default gives (45, 43).
        var offset = animeType switch
        {
            DamageAnimeType.skill or DamageAnimeType.crit => new Vector2(n + column, row),
            DamageAnimeType.strongCrit => new Vector2(column - 60, row),
            _ => new Vector2(n + column - 60, m + row),
        };
        addText(text, textType, animeType, iconType, unitScaleX, url, equipmentConfig, scale, offset, alpha: alpha);
    }

    /// <summary>
    /// Goes from the oldest on, so of several texts with the same tag the oldest is found; null if
    /// there is none.
    /// </summary>
    public DamageTextObject? getTextObject(string tag)
    {
        foreach (var text in _objs.list)
        {
            if (text.tag == tag)
                return text;
        }

        return null;
    }
}
