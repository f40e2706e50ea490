/*
 * Supplies the dash time and the switch that makes FoeBlinkDull skip its dash.
 */
namespace Game.Battle;

/// <summary>Settings of <see cref="FoeBlinkDull"/>.</summary>
public sealed partial class FoeBlinkDullConfig : FoeDullConfig
{
    [Read] public float moveTime { get; private set; }

    [Read] public bool forbiddenBlink { get; private set; }
}
