namespace Game.Meta;

/// <summary>Something that is counted and can be spent.</summary>
public interface IObjectCount
{
    double count { get; }

    bool checkEnough(double cost);

    double getLackCount(double cost);
}
