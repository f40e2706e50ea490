/*
 * Adds nothing to FoeMoveConfig but a type of its own.
 */
using Game.Core;

namespace Game.Battle.Foes;

public sealed class FoeMove1Config : FoeMoveConfig;
