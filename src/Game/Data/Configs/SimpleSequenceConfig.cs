using Google.Protobuf.Collections;

namespace Game.Data;

partial class SimpleSequenceConfig
{
    public int id => Id;
    public RepeatedField<int> sequence => Sequence;
    public RepeatedField<int> random => Random;

    /// <summary>Reads JSON in which the sequence is part of another entry and has no id.</summary>
    public void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        Sequence.Clear();
        Sequence.AddRange(DictionaryConvert.intListValue(parameters, "sequence"));
        Random.Clear();
        Random.AddRange(DictionaryConvert.intListValue(parameters, "random"));
        Type = DictionaryConvert.stringValue(parameters, "type", "")!;
    }
}
