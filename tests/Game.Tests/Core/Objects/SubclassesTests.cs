namespace Game.Tests.Core;

public sealed class SubclassesTests
{
    /// <summary>Compares with the runtime's own way, which loads every class. Some of these have a generic class in between.</summary>
    [Fact]
    public void All_of_them_are_found()
    {
        Compare<EventFamily>();
        Compare<HDSection>();
        Compare<GuideStep>();
        Compare<BadgeWatcher>();
        Compare<NSObject>();
    }

    private static void Compare<T>() => Assert.Equal(
        typeof(T).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(T)) && !type.IsAbstract)
            .OrderBy(static type => type.FullName, StringComparer.Ordinal),
        Subclasses.Of<T>());
}
