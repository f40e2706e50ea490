namespace Game.Battle;

partial class UnitAttrObject
{
    /// <summary>The amount as a percentage of the maximum.</summary>
    public double progress => curr / max * 100;

    public string currStr => ObjectConvert.toMPString(Math.Ceiling(curr));

    public bool checkEnough(double count) => count <= curr;
}
