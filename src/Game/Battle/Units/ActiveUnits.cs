using System.Collections;

namespace Game.Battle;

/// <summary>
/// The units of a group that are in the field. It is read in every frame, so going through it allocates nothing.
/// </summary>
public readonly struct ActiveUnits(Unit[] units) : IEnumerable<Unit>
{
    public Enumerator GetEnumerator() => new(units);

    IEnumerator<Unit> IEnumerable<Unit>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public struct Enumerator(Unit[] units) : IEnumerator<Unit>
    {
        private int index = -1;

        public readonly Unit Current => units[index];

        readonly object IEnumerator.Current => Current;

        public bool MoveNext()
        {
            while (++index < units.Length)
            {
                if (units[index].enable)
                    return true;
            }

            return false;
        }

        public void Reset() => index = -1;

        public readonly void Dispose() { }
    }
}
