namespace Game.Tests;

/// <summary>Features of the test driver on which other tests rely.</summary>
public sealed class DriverTests : GameTest
{
    [Fact]
    public void An_error_fails_the_test_unless_it_is_expected()
    {
        Log.Error("spilt tea");
        Assert.Contains("spilt tea", Assert.ThrowsAny<Exception>(FailIfAny).Message);

        Log.Error("spilt tea");
        ExpectError("tea");
        FailIfAny();
    }
}
