/*
 * Walks the IL of each method in an assembly and yields its string literals, each with its source
 * position, the field loaded just before it and the call that follows. The public Read hands each
 * method body to the private one, which decodes it instruction by instruction and resolves tokens
 * and lines on the way. Everything is read from files that stay open until Dispose, so the results
 * must be enumerated before that.
 */
using System.Reflection.Emit;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Reflection.PortableExecutable;

namespace Bake.Screens;

/// <summary>A text in the game's code, with its position.</summary>
/// <param name="Owner">The class whose member gets the text, for example a controller's page: "MailUI.MailNode".</param>
/// <param name="Member">That member; empty for a text by itself.</param>
/// <param name="Method">Number of the method that contains it.</param>
internal sealed record CodeWord(string Text, string File, int Line, int Method, string Owner, string Member)
{
    /// <summary>The next call after the text: "set_SelectedPage".</summary>
    public string Call { get; init; } = "";
}

/// <summary>
/// Finds the texts by which code names pages, labels and addresses of layouts. It reads the compiled program, where the class of every member
/// is known.
/// </summary>
internal sealed class CodeWords : IDisposable
{
    /// <summary>
    /// Two-byte opcodes are stored as negative shorts; the cast to ushort makes the key match what
    /// Read puts together: the bytes FE 01 give 0xFE01 on both sides.
    /// </summary>
    private static readonly Dictionary<int, OpCode> OpCodesByValue = typeof(OpCodes).GetFields()
        .Select(field => (OpCode)field.GetValue(null)!).ToDictionary(code => (int)(ushort)code.Value);

    private readonly PEReader program;
    private readonly MetadataReader names;
    private readonly MetadataReaderProvider lines;

    public CodeWords(string assembly)
    {
        program = new PEReader(File.OpenRead(assembly));
        names = program.GetMetadataReader();
        // Needs a portable .pdb beside the assembly under the same name; without it, opening fails
        // here.
        lines = MetadataReaderProvider.FromPortablePdbStream(File.OpenRead(Path.ChangeExtension(assembly, ".pdb")));
    }

    public IEnumerable<CodeWord> Read()
    {
        foreach (var handle in names.MethodDefinitions)
        {
            var method = names.GetMethodDefinition(handle);
            // Abstract and extern methods have no body.
            if (method.RelativeVirtualAddress == 0)
                continue;

            foreach (var word in Read(handle, program.GetMethodBody(method.RelativeVirtualAddress).GetILReader()))
                yield return word;
        }
    }

    public void Dispose()
    {
        lines.Dispose();
        program.Dispose();
    }

    /// <summary>
    /// For MailNode.SelectedPage = "open" the code is ldfld MailNode, ldstr "open", callvirt
    /// set_SelectedPage: the field gives owner and member, and the call is filled in when it comes.
    /// Owner and member hold only for the very next instruction, nops aside, while the open text
    /// waits across others until a call or the next text.
    /// </summary>
    private List<CodeWord> Read(MethodDefinitionHandle method, BlobReader code)
    {
        var found = new List<CodeWord>();
        var (owner, member) = ("", "");
        CodeWord? open = null;
        while (code.RemainingBytes > 0)
        {
            // Taken before the opcode is read, as the symbols count from the start of an
            // instruction.
            var offset = code.Offset;
            int value = code.ReadByte();
            if (value == 0xFE)
                value = value << 8 | code.ReadByte();
            var instruction = OpCodesByValue[value];
            if (instruction == OpCodes.Ldstr)
            {
                var text = names.GetUserString((UserStringHandle)MetadataTokens.Handle(code.ReadInt32()));
                var (file, line) = PlaceOf(method, offset);
                open = new CodeWord(text, file, line, MetadataTokens.GetRowNumber(method), owner, member);
                found.Add(open);
                (owner, member) = ("", "");
            }
            else if (instruction == OpCodes.Call || instruction == OpCodes.Callvirt)
            {
                var name = NameOf(MetadataTokens.EntityHandle(code.ReadInt32())).Name;
                if (open != null && !name.StartsWith("get_") && name != "ToString") // these make what is said next to the text
                {
                    // The open text is the last entry of the list, because each new text takes its
                    // place.
                    found[^1] = open with { Call = name };
                    open = null;
                }

                (owner, member) = ("", "");
            }
            else if (instruction == OpCodes.Ldfld)
            {
                (owner, member) = NameOf(MetadataTokens.EntityHandle(code.ReadInt32()));
            }
            else
            {
                Skip(ref code, instruction.OperandType);
                if (instruction != OpCodes.Nop)
                    (owner, member) = ("", "");
            }
        }

        return found;
    }

    private (string Type, string Name) NameOf(EntityHandle handle)
    {
        switch (handle.Kind)
        {
            case HandleKind.MethodDefinition:
                var method = names.GetMethodDefinition((MethodDefinitionHandle)handle);
                return (TypeName(method.GetDeclaringType()), names.GetString(method.Name));
            case HandleKind.FieldDefinition:
                var field = names.GetFieldDefinition((FieldDefinitionHandle)handle);
                return (TypeName(field.GetDeclaringType()), names.GetString(field.Name));
            case HandleKind.MemberReference:
                var reference = names.GetMemberReference((MemberReferenceHandle)handle);
                // A member of a constructed generic type has a type specification as its parent,
                // for which TypeName gives an empty name.
                return (TypeName(reference.Parent), names.GetString(reference.Name));
            case HandleKind.MethodSpecification:
                return NameOf(names.GetMethodSpecification((MethodSpecificationHandle)handle).Method);
            default:
                return ("", "");
        }
    }

    private string TypeName(EntityHandle handle) => handle.Kind switch
    {
        HandleKind.TypeDefinition when names.GetTypeDefinition((TypeDefinitionHandle)handle) is var type =>
            $"{names.GetString(type.Namespace)}.{names.GetString(type.Name)}",
        HandleKind.TypeReference when names.GetTypeReference((TypeReferenceHandle)handle) is var type =>
            $"{names.GetString(type.Namespace)}.{names.GetString(type.Name)}",
        _ => "",
    };

    private (string File, int Line) PlaceOf(MethodDefinitionHandle method, int offset)
    {
        var reader = lines.GetMetadataReader();
        var best = default(SequencePoint);
        foreach (var point in reader.GetMethodDebugInformation(method.ToDebugInformationHandle()).GetSequencePoints())
        {
            // Sequence points come in order of offset, so the last visible one at or before the
            // text wins: with points at 0 and 8, a text at 12 belongs to the second. Hidden points
            // have no real line.
            if (point.Offset <= offset && !point.IsHidden)
                best = point;
        }

        return best.Document.IsNil ? ("", 0) : (reader.GetString(reader.GetDocument(best.Document).Name).Replace('\\', '/'), best.StartLine);
    }

    /// <summary>
    /// The length must be exact, or bytes of an operand would be taken for opcodes. BlobReader is a
    /// struct, hence the ref: a copy would leave the caller's position behind.
    /// </summary>
    private static void Skip(ref BlobReader code, OperandType operand)
    {
        if (operand == OperandType.InlineSwitch)
        {
            var targets = code.ReadInt32();
            // Three targets take 4 bytes for the count and 12 for the offsets.
            code.Offset += targets * 4;
            return;
        }

        // The last case covers tokens, long branches, 32-bit integers and, despite its name,
        // ShortInlineR.
        code.Offset += operand switch
        {
            OperandType.InlineNone => 0,
            OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
            OperandType.InlineVar => 2,
            OperandType.InlineI8 or OperandType.InlineR => 8,
            _ => 4,
        };
    }
}
