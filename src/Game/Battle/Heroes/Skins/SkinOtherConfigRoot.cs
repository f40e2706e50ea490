/*
 * Gives the generic config root its row type, SkinOtherConfig.
 */
namespace Game.Battle;

public sealed class SkinOtherConfigRoot : SimpleConfigRoot<SkinOtherConfig>;
