using Game.Meta.Tasks;

namespace Game.State;

/// <summary>What the player does, for all who count it.</summary>
// TODO: tasks - the news that they count
public partial class EducationData
{
    /// <summary>A stage was won.</summary>
    public void statTG(TaskParameters? ps = null) { }

    /// <summary>A stage was won, with its number.</summary>
    public void statTGGQ(TaskParameters? ps = null) { }

    /// <summary>The highest stage.</summary>
    public void statTGMAX(TaskParameters? ps = null) { }

    /// <summary>The hero hit especially hard.</summary>
    public void statCFBJ(TaskParameters? ps = null) { }

    /// <summary>He dodged.</summary>
    public void statCGSB(TaskParameters? ps = null) { }

    /// <summary>A trial was won.</summary>
    public void statTGFB(TaskParameters? ps = null) { }

    /// <summary>A new beginning.</summary>
    public void statDTLW(TaskParameters? ps = null) { }

    /// <summary>The player is here today.</summary>
    public void statMRDL(TaskParameters? ps = null) { }

    /// <summary>The same, for tasks that count days.</summary>
    public void statDTMRDL() { }
}
