/*
 * Forms a move type of its own with only the inherited settings.
 */
namespace Game.Battle;

public sealed class FoeMove1Config : FoeMoveConfig;
