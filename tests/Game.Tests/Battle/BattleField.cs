using EducationUI;

namespace Game.Tests.Battle;

/// <summary>An empty field without a window. Its frames take a sixtieth of a second, one step of physics each.</summary>
public abstract class BattleField : IDisposable
{
    private readonly List<string> errors = [];
    private readonly string folder = Directory.CreateTempSubdirectory("battle").FullName;

    protected BattleField()
    {
        GameLoop.Reset();
        Folders.Use(folder, null); // others may run the same tests at the same time
        Time.LetFramesDriveTheClock(DateTimeOffset.UnixEpoch);
        RandomSync._randomSharedInstance = new Random(7);
        Log.Written += Listen;

        var recycler = new SceneObject("Recycler").Add<Recycler>();
        recycler.AddBin("Node", made => made.Add<CCNode>());
        recycler.AddBin(UnitNode.className, made => made.Add<UnitNode>());
        recycler.AddBin(UnitNode.contactClassName, made => made.Add<UnitContactNode>());
        Main = MakeMain();
        EmptyTables.Enter(Main);
        Main.awakeBattleScene();
        Main.startUnit();
        Units.start();
    }

    protected EducationNode Main { get; }

    protected UnitManager Units => Main.unitMgr;

    protected IReadOnlyList<string> Errors => errors;

    public virtual void Dispose()
    {
        Log.Written -= Listen;
        GameLoop.Reset();
        Folders.Use(null, null);
        Directory.Delete(folder, recursive: true);
        GC.SuppressFinalize(this);
    }

    /// <summary>A main screen without anything on it.</summary>
    protected virtual EducationNode MakeMain() => new();

    /// <summary>Puts a unit of a test's own class on the field.</summary>
    protected T Enter<T>(int group = UnitGroup.Foe, Dictionary<string, object?>? parameters = null) where T : Unit
    {
        ClassNames.Add<T>();
        return (T)Units.createUnit(group, parameters, typeof(T).Name);
    }

    protected static void Frames(int count)
    {
        for (var i = 0; i < count; i++)
            GameLoop.Frame(Time.FixedStep);
    }

    private void Listen(LogLevel level, string text)
    {
        if (level == LogLevel.Error)
            errors.Add(text);
    }
}
