namespace Game.Battle;

/// <summary>What a circling foe does at one point of its way: it shoots, or it calls others.</summary>
public sealed record FoeRoundMoveObject(BulletConfig? bulletConfig, FoeSummonConfig? summon)
{
    /// <param name="id">Of a bullet; below 0 it calls others.</param>
    public static FoeRoundMoveObject Of(int id, FoeSummonConfig? summon) =>
        id < 0 ? new(null, summon) : new(BulletDataHandler.Instance.configRoot?.getConfig(id), null);
}
