/*
 * Holds skin data as SkinData entries, each built on a SkinConfig row.
 */
namespace Game.Battle;

public sealed class SkinDataRoot : SimpleProtobufDataRoot<SkinConfig, SkinData, SkinConfigRoot>;
