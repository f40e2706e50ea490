namespace Game.Battle;

/// <summary>The node that holds everything of one scene.</summary>
public class RoomSceneNode : UnitNode
{
    public const string template = "RoomSceneNode";

    public BattleScene battleScene => unit!.battleScene;

    public BattleObject battleObject => unit!.battleObject;
}

/// <summary>The phases of a scene in the room.</summary>
public enum RoomSceneNodeStatus
{
    None = 0,

    /// <summary>The scene appears.</summary>
    Prepare = 1,

    Stay = 2,

    /// <summary>The scene is changed, while its ability takes effect.</summary>
    Change = 3,

    ChangeStay = 4,
    ChangeBack = 5,

    /// <summary>The scene fades out.</summary>
    StayOver = 6,

    Over = 7,
}
