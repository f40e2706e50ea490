using System.Reflection;
using Xunit.Sdk;

namespace Server.Tests;

/// <summary>
/// A row of the table of calls: the test takes this call through every <see cref="TestKit.Trouble"/>. <see cref="CallTableTests"/> fails for a
/// call without a row.
/// </summary>
/// <param name="path">As in the server's list of calls, such as "clan/update".</param>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class CallAttribute(string path) : DataAttribute
{
    public string Path => path;

    public override IEnumerable<object[]> GetData(MethodInfo testMethod) => [[path]];
}
