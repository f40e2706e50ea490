/*
 * Ties the generic protobuf data root to skin rows, per-skin data and their table.
 */
using Game.Data;
using Game.Data.Configs;

namespace Game.Battle.Heroes;

public sealed class SkinDataRoot : SimpleProtobufDataRoot<SkinConfig, SkinData, SkinConfigRoot>;
