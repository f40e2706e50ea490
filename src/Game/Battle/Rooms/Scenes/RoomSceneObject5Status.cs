namespace Game.Battle;

/// <summary>The sky ship's charge and the phases of its attack.</summary>
public static class RoomSceneObject5Status
{
    public const int None = 0;
    public const int Level0 = 1;
    public const int Level1 = 2;
    public const int Level2 = 3;
    public const int Level3 = 4;
    public const int Level4 = 5;
    public const int Level5 = 6;
    public const int HyperPrepare1 = 7;
    public const int HyperPrepare2 = 8;
    public const int HyperStay = 9;
    public const int HyperFade = 10;
}
