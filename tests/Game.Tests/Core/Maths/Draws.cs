namespace Game.Tests.Core;

/// <summary>Lets the shared generator give the numbers of a test, and nothing beyond them, until it is disposed.</summary>
internal sealed class Draws : Random, IDisposable
{
    private readonly Random? before = RandomSync._randomSharedInstance;
    private readonly Queue<int> numbers;

    public Draws(params int[] numbers)
    {
        this.numbers = new Queue<int>(numbers);
        RandomSync._randomSharedInstance = this;
    }

    public int Left => numbers.Count;

    public override int Next() => numbers.Dequeue();

    public void Dispose() => RandomSync._randomSharedInstance = before;
}
