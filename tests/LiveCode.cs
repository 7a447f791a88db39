/*
 * Marks the methods and types that can be reached from given starting methods by reading their IL.
 * The public follow queues the starts and drains the queue; read decodes each body and passes its
 * tokens to the private follow, which comes back to call. Overrides count once their base name is
 * asked for and their type is made, in whichever order. Ask isCalled and isMade only after follow
 * has returned.
 */
using System.Reflection;
using System.Reflection.Emit;
using System.Reflection.Metadata;

namespace Fernhoof.Tests;

/// <summary>
/// All code that a run of the game can come to, found by following each call from where the program starts. Who calls a
/// method that others override, or that an interface names, may come to each object that is made somewhere.
/// </summary>
public sealed class LiveCode
{
    private const BindingFlags Everything = BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>
    /// Keyed by the instruction's value as a short, the form in which read puts it together.
    /// </summary>
    private static readonly Dictionary<short, OpCode> s_codes = typeof(OpCodes).GetFields(BindingFlags.Static | BindingFlags.Public)
        .Select(static field => (OpCode)field.GetValue(null)!).ToDictionary(static code => code.Value);

    private readonly Dictionary<Assembly, SourceLines> m_sources;
    private readonly Func<string, IEnumerable<MethodBase>> m_leadsTo;
    /// <summary>
    /// Holds definitions only, and ends the walk where calls run in circles.
    /// </summary>
    private readonly HashSet<MethodBase> m_methods = [];
    private readonly HashSet<Type> m_made = [];

    /// <summary>Methods called by the name that a base class or an interface gives them.</summary>
    private readonly HashSet<MethodBase> m_asked = [];

    /// <summary>What answers to such a name in objects that are made.</summary>
    private readonly Dictionary<MethodBase, List<MethodBase>> m_answers = [];
    /// <summary>
    /// Methods already marked as called whose code is still to be read.
    /// </summary>
    private readonly Queue<MethodBase> m_open = new();

    /// <param name="assemblies">Calls are followed in these.</param>
    /// <param name="leadsTo">Where a name leads that no call shows: gets the source of each statement, and each text in quotes.</param>
    public LiveCode(IEnumerable<Assembly> assemblies, Func<string, IEnumerable<MethodBase>> leadsTo)
    {
        // Opens the .pdb beside each assembly at once, so a missing one throws here.
        m_sources = assemblies.ToDictionary(static assembly => assembly, static assembly => new SourceLines(assembly));
        m_leadsTo = leadsTo;
    }

    /// <summary>Types of which an object is made.</summary>
    public bool isMade(Type type) => m_made.Contains(type);

    /// <summary>
    /// Expects the definition; a method of a constructed generic type is not found.
    /// </summary>
    public bool isCalled(MethodBase method) => m_methods.Contains(method);

    /// <summary>
    /// May be called again with more starts; earlier finds stay.
    /// </summary>
    public void follow(IEnumerable<MethodBase> starts)
    {
        callAll(starts);
        while (m_open.TryDequeue(out MethodBase? next))
            read(next);
    }

    private void callAll(IEnumerable<MethodBase> methods)
    {
        foreach (MethodBase method in methods)
            call(method);
    }

    private void call(MethodBase method)
    {
        if (method.DeclaringType is null || !isFollowed(method))
            return;

        method = getDefinition(method);
        Type type = method.DeclaringType!;
        // A virtual call may land in any override. A call of Cat.speak asks for Animal.speak, so
        // Dog.speak counts too once a Dog is made.
        if (method is MethodInfo { IsVirtual: true } named)
            ask(getDefinition(named.GetBaseDefinition()));
        if (!m_methods.Add(method))
            return;

        m_open.Enqueue(method);
        if (type.TypeInitializer is { } initializer)
            call(initializer);
        // Constructors also call their base constructor, so base types count as made. Values can
        // exist without a constructor call, so for them any method reached is enough.
        if ((method is ConstructorInfo { IsStatic: false } || type.IsValueType) && m_made.Add(type))
            addAnswers(type);
    }

    private void ask(MethodBase name)
    {
        // Releases the answers held back so far; later ones are called directly by addAnswer.
        if (m_asked.Add(name) && m_answers.Remove(name, out List<MethodBase>? answers))
            callAll(answers);
    }

    private void addAnswers(Type type)
    {
        // Only the type's own methods are listed; inherited ones were added when the base
        // constructor was reached.
        foreach (MethodInfo own in type.GetMethods(Everything).Where(static own => own.IsVirtual && !own.IsAbstract))
            addAnswer(own.GetBaseDefinition(), own);
        foreach (InterfaceMapping names in type.GetInterfaces().Select(type.GetInterfaceMap))
        {
            for (int i = 0; i < names.InterfaceMethods.Length; i++)
            {
                if (names.TargetMethods[i] is { } answer)
                    addAnswer(names.InterfaceMethods[i], answer);
            }
        }
    }

    /// <summary>
    /// Names from assemblies that are not followed, such as ToString, have callers that are never
    /// read, so their answers count at once. Others wait in m_answers until asked for.
    /// </summary>
    private void addAnswer(MethodBase name, MethodBase answer)
    {
        // Nobody knows when the engine calls.
        if (!isFollowed(name) || m_asked.Contains(name = getDefinition(name)))
        {
            call(answer);
            return;
        }

        // A method that introduces its own name needs no entry, since calling the name already
        // reaches it.
        if (name != answer)
            (m_answers.TryGetValue(name, out List<MethodBase>? answers) ? answers : m_answers[name] = []).Add(answer);
    }

    private bool isFollowed(MethodBase method) => m_sources.ContainsKey(method.Module.Assembly);

    /// <summary>Whatever stands for its type parameters, it is the same code.</summary>
    private static MethodBase getDefinition(MethodBase method) => method.Module.ResolveMethod(method.MetadataToken)!;

    private void read(MethodBase method)
    {
        SourceLines source = m_sources[method.Module.Assembly];
        foreach (string statement in source.getStatements(method))
            callAll(m_leadsTo(statement));
        // Abstract methods have no body to read.
        if (method.GetMethodBody()?.GetILAsByteArray() is not { } code)
            return;

        // Tokens inside generic code can only be resolved with the type parameters in scope.
        Type[]? ofType = method.DeclaringType is { IsGenericType: true } type ? type.GetGenericArguments() : null;
        Type[]? ofMethod = method.IsGenericMethod ? method.GetGenericArguments() : null;
        for (int at = 0; at < code.Length;)
        {
            short value = code[at++];
            // 0xFE starts a two-byte instruction: FE 01 becomes 0xFE01, negative as a short, just
            // like the table's key.
            if (value == 0xFE)
                value = (short)(0xFE00 | code[at++]);
            OpCode instruction = s_codes[value];
            if (instruction.OperandType is OperandType.InlineMethod or OperandType.InlineField or OperandType.InlineTok or OperandType.InlineString)
                follow(method.Module, instruction.OperandType, BitConverter.ToInt32(code, at), ofType, ofMethod);
            // Must skip the operand exactly, or its bytes would be read as instructions.
            at += measure(instruction.OperandType, code, at);
        }
    }

    private void follow(Module module, OperandType kind, int token, Type[]? ofType, Type[]? ofMethod)
    {
        if (kind == OperandType.InlineString)
        {
            // The quotes let m_leadsTo tell a text from a statement.
            callAll(m_leadsTo($"\"{module.ResolveString(token)}\""));
            return;
        }

        MemberInfo? member = module.ResolveMember(token, ofType, ofMethod);
        // Touching a static field can run the type's initialiser without any call in the code.
        if (member is FieldInfo { IsStatic: true, DeclaringType.TypeInitializer: { } initializer })
            call(initializer);
        // Taking a method for a delegate also names it by token, so it counts as called.
        if (member is not MethodBase called)
            return;

        call(called);
        if (called is MethodInfo { IsGenericMethod: true } generic)
            make(generic.GetGenericMethodDefinition().GetGenericArguments(), generic.GetGenericArguments());
        if (called.DeclaringType is { IsGenericType: true } owner)
            make(owner.GetGenericTypeDefinition().GetGenericArguments(), owner.GetGenericArguments());
    }

    /// <summary>Who asks for a type with "new()" makes one.</summary>
    private void make(Type[] asked, Type[] given)
    {
        for (int i = 0; i < asked.Length; i++)
        {
            // For create<Horse>() with a new() constraint, the body never names Horse's
            // constructor, so it is called here. An argument that is itself still a type parameter
            // names no type yet and is passed over.
            if (asked[i].GenericParameterAttributes.HasFlag(GenericParameterAttributes.DefaultConstructorConstraint) && !given[i].IsGenericParameter
                && given[i].GetConstructor(Everything & ~BindingFlags.Static, []) is { } constructor)
                call(constructor);
        }
    }

    /// <summary>
    /// Gives the operand's length in bytes. A switch holds a count and that many targets: 3 targets
    /// take 4 + 12 = 16 bytes.
    /// </summary>
    private static int measure(OperandType kind, byte[] code, int at) => kind switch
    {
        OperandType.InlineNone => 0,
        OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
        OperandType.InlineVar => 2,
        OperandType.InlineI8 or OperandType.InlineR => 8,
        OperandType.InlineSwitch => 4 + (4 * BitConverter.ToInt32(code, at)),
        _ => 4,
    };

    /// <summary>Where methods stand in the source, as the compiler has noted for debuggers.</summary>
    private sealed class SourceLines(Assembly assembly)
    {
        private readonly Dictionary<string, string[]> m_files = [];
        private readonly MetadataReader m_notes = MetadataReaderProvider.FromPortablePdbStream(File.OpenRead(Path.ChangeExtension(assembly.Location, ".pdb"))).GetMetadataReader();

        public IEnumerable<string> getStatements(MethodBase method) => getPoints(method).Select(cut);

        private IEnumerable<SequencePoint> getPoints(MethodBase method)
        {
            // The mask strips the table number from the token: 0x06000012 gives row 0x12, and
            // debug rows are numbered like the methods.
            var handle = System.Reflection.Metadata.Ecma335.MetadataTokens.MethodDebugInformationHandle(method.MetadataToken & 0xFFFFFF);
            return m_notes.GetMethodDebugInformation(handle).GetSequencePoints().Where(static point => !point.IsHidden);
        }

        private string getName(DocumentHandle document) => m_notes.GetString(m_notes.GetDocument(document).Name).Replace('\\', '/');

        private string cut(SequencePoint point)
        {
            string name = getName(point.Document);
            if (!m_files.TryGetValue(name, out string[]? lines))
            {
                // The sources may have been built somewhere else.
                string path = Path.Combine(SourceTree.Root, name[(name.LastIndexOf("/src/", StringComparison.Ordinal) + 1)..]);
                // A file that is not found is remembered as empty, so its statements become empty
                // texts.
                m_files[name] = lines = File.Exists(path) ? File.ReadAllLines(path) : [];
            }

            if (point.EndLine > lines.Length)
                return "";

            // Lines and columns count from 1, and the end column is exclusive. Columns 5 to 12 of
            // a 20-character line cut 9 at the end and give the range 4..11, seven characters.
            string text = string.Join('\n', lines[(point.StartLine - 1)..point.EndLine]);
            int cutAtEnd = lines[point.EndLine - 1].Length - (point.EndColumn - 1);
            return text[(point.StartColumn - 1)..Math.Max(point.StartColumn - 1, text.Length - cutAtEnd)];
        }
    }
}
