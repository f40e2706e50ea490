namespace Game.Battle;

public class Foe83AttackConfig : DashVolleyConfig;

/// <summary>Settings of <see cref="Foe83Attack1"/>: from <c>count</c> to <see cref="count1"/> slams.</summary>
public sealed partial class Foe83Attack1Config : Foe83AttackConfig
{
    [Read] public int count1 { get; private set; }

    [Read] public float bulletRange { get; private set; }

    /// <summary>Half the angle of the blast's cone, in degrees.</summary>
    [Read] public float bulletAngle { get; private set; }
}
