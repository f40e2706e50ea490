namespace Game.Battle;

/// <summary>What a zigzagging foe does at one point of its way: it shoots, or it summons others.</summary>
public sealed record FoeRoundMoveObject(BulletConfig? bulletConfig, FoeSummonConfig? summon)
{
    /// <param name="id">Id of a bullet; below 0, the foe summons others.</param>
    public static FoeRoundMoveObject Of(int id, FoeSummonConfig? summon) =>
        id < 0 ? new(null, summon) : new(BulletDataHandler.Find(id), null);
}
