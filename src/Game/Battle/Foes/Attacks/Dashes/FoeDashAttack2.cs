namespace Game.Battle;

/// <summary>Several charges, whose lengths and directions come in the order of the configuration.</summary>
public class FoeDashAttack2 : FoeBaseDashChainAttack
{
    public new FoeDashAttack2Config config => (FoeDashAttack2Config)base.config;

    public override void runPrepareAction() =>
        WindUpCharge(Of(config.distances), Of(config.direction), MathF.PI / 4, Of(config.prepareTimes), Of(config.warningTimes));

    private T Of<T>(List<T> values) => values[_currentCount % values.Count];
}
