namespace Game.Battle;

/// <summary>Holds all that belongs to one scene.</summary>
public class RoomSceneNode : UnitNode
{
    public const string template = "RoomSceneNode";

    public BattleScene battleScene => unit!.battleScene;

    public BattleObject battleObject => unit!.battleObject;
}
