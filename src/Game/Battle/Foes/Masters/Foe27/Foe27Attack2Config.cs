/*
 * Takes its settings from the cut series and adds none.
 */
namespace Game.Battle;

public sealed class Foe27Attack2Config : CutSeriesConfig;
