namespace Game.Battle;

/// <summary>The node that holds everything of one scene.</summary>
public class RoomSceneNode : UnitNode
{
    public const string template = "RoomSceneNode";

    public BattleScene battleScene => unit!.battleScene;

    public BattleObject battleObject => unit!.battleObject;
}

/// <summary>The phases of a scene in the room.</summary>
public static class RoomSceneNodeStatus
{
    public const int None = 0;

    /// <summary>The scene appears.</summary>
    public const int Prepare = 1;

    public const int Stay = 2;

    /// <summary>The scene is changed, while its ability takes effect.</summary>
    public const int Change = 3;

    public const int ChangeStay = 4;
    public const int ChangeBack = 5;

    /// <summary>The scene fades out.</summary>
    public const int StayOver = 6;

    public const int Over = 7;
}
