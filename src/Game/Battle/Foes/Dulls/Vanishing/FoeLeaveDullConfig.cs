namespace Game.Battle;

/// <summary>Settings of <see cref="FoeLeaveDull"/>.</summary>
public sealed class FoeLeaveDullConfig : FoeBaseTouchyDullConfig
{
    public List<Vector2> pos { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        pos = parameters.vec2ListValue("pos");
    }
}
