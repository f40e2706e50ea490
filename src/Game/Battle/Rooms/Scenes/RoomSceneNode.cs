namespace Game.Battle;

/// <summary>The node that holds everything of one scene.</summary>
public class RoomSceneNode : UnitNode
{
    public const string template = "RoomSceneNode";

    public BattleScene battleScene => unit!.battleScene;

    public BattleObject battleObject => unit!.battleObject;
}
