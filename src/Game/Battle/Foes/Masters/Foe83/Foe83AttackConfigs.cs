namespace Game.Battle;

public class Foe83AttackConfig : Foe56AttackConfig;

/// <summary>Settings of <see cref="Foe83Attack1"/>: from <c>count</c> to <see cref="count1"/> slams.</summary>
public sealed class Foe83Attack1Config : Foe83AttackConfig
{
    public int count1 { get; private set; }

    public float bulletRange { get; private set; }

    /// <summary>Half the angle of the blast's cone, in degrees.</summary>
    public float bulletAngle { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        count1 = parameters.intValue("count1");
        bulletRange = parameters.floatValue("bulletRange");
        bulletAngle = parameters.floatValue("bulletAngle");
    }
}
